import { ErrorBoundary } from '@fervola/design/ErrorBoundary';
import { ListComponent } from '@fervola/design/text/ListComponent';
import { ListItem } from '@fervola/design/text/ListItem';
import { Text } from '@fervola/design/text/Text';
import { transformStringToJsx } from '@fervola/design/text/transformStringToJsx';
import { COLORS } from '@fervola/design/theme/colors';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { isPrePaid, isReservation } from '@fervola/shell/deals/categories';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Accordion } from './Accordion';
import { NoteComponent } from './NoteComponent';

type Words = string | null;

type Props = {
  data?: {
    title?: Words;
    text?: Words;
    thingsToRemember?: { title?: Words; texts?: readonly Words[] | null } | null;
    tnc?: { title?: Words; subtitle?: Words } | null;
  } | null;
  sourceScreen?: string;
  sourceScreenForEvent?: string;
  objectName?: string;
  orderId?: string;
  restaurantId?: string;
  guestCount?: number | string | null;
  dealCategory?: Words;
  accordionStyle?: StyleProp<ViewStyle>;
};

/** What a diner is to know about a deal, and its terms. */
export function DealNoteWidget({
  data,
  sourceScreen,
  sourceScreenForEvent,
  objectName,
  orderId,
  restaurantId,
  guestCount,
  dealCategory,
  accordionStyle,
}: Props) {
  const [areThingsShown, setAreThingsShown] = useState(true);
  const [areTermsShown, setAreTermsShown] = useState(false);
  const { title, text, thingsToRemember, tnc } = data ?? {};
  const isBooked = sourceScreen === AppRoutes.BookedDealScreens.BookedDealDetail;

  function logToggle(kind: 'tor' | 'tnc') {
    const isKnownByOrder = isReservation(dealCategory) || isPrePaid(dealCategory);
    const context = isKnownByOrder
      ? convertJsonToString({ orderId, restaurantId, guests: guestCount ?? undefined })
      : restaurantId || orderId;
    const object = isReservation(dealCategory) ? kind : objectName;
    logClickEvent(EVENTS.DEAL_NOTE_CLICK(kind, object), { screen: sourceScreenForEvent, context });
  }

  return (
    <View testID="dealNoteWidget" style={styles.widget}>
      {!!title && !!text && !isBooked && (
        <ErrorBoundary error={NOTE}>
          <NoteComponent />
        </ErrorBoundary>
      )}
      {!!thingsToRemember?.texts?.length && (
        <ErrorBoundary error={THINGS}>
          <View testID="thingsToRemember" style={styles.section}>
            <Accordion
              title={thingsToRemember.title}
              isExpanded={areThingsShown}
              setIsExpanded={setAreThingsShown}
              logEvent={() => logToggle('tor')}
              styleObj={[styles.accordion, accordionStyle]}
              listComponent={
                <View style={styles.list}>
                  <ListComponent isOrdered>
                    {thingsToRemember.texts.map((thing, index) => (
                      <ListItem
                        // biome-ignore lint/suspicious/noArrayIndexKey: two texts may say the same.
                        key={index}
                        testID="listItemId"
                        variant="body_B3_Reg"
                        color="text_Med_Emphasis"
                      >
                        {thing}
                      </ListItem>
                    ))}
                  </ListComponent>
                </View>
              }
            />
          </View>
        </ErrorBoundary>
      )}
      <ErrorBoundary error={TERMS}>
        <View style={styles.section}>
          <Accordion
            title={tnc?.title}
            isExpanded={areTermsShown}
            setIsExpanded={setAreTermsShown}
            logEvent={() => logToggle('tnc')}
            styleObj={[styles.accordion, accordionStyle]}
            listComponent={<Terms>{tnc?.subtitle}</Terms>}
          />
        </View>
      </ErrorBoundary>
    </View>
  );
}

const Terms = ({ children }: { children: ReactNode }) => (
  <View style={styles.list}>{transformStringToJsx(children, { parserDictionary: TAGS }, 'view')}</View>
);

const NOTE = { queryName: 'DealNoteWidget_note' };
const THINGS = { queryName: 'DealNoteWidget_thingsToRemember' };
const TERMS = { queryName: 'DealNoteWidget_tnc' };

const styles = StyleSheet.create({
  widget: { marginBottom: 100 },
  section: { marginHorizontal: 16 },
  accordion: { marginTop: 5, borderBottomWidth: 1, borderBottomColor: COLORS.light.divider },
  list: { marginBottom: 12 },
  bold: { fontWeight: '700' },
  item: { fontSize: 13, lineHeight: 16 },
});

const TAGS = {
  b: { tag: Text, props: { variant: 'body_B3_Med', style: styles.bold } },
  ol: { tag: ListComponent, props: { isOrdered: true } },
  ul: { tag: ListComponent, props: {} },
  li: { tag: ListItem, props: { variant: 'body_B3_Reg', color: 'text_Med_Emphasis', style: styles.item } },
  default: { tag: Text },
};
