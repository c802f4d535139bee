import { Icon, IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { getDealCategoryScreenName, getDealPriceObjectName } from '@fervola/shell/deals/analyticsNames';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { showToast } from '@fervola/shell/toast';
import { getWidthHeightStyles } from '@fervola/shell/utilities/getWidthHeightStyles';
import { elevation } from '@platform/elevation';
import { useContext, useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AddButton } from '../cards/AddButton';
import { DealCounterContext } from '../DealCounterContext';
import type { TicketDetail } from '../data/buyDealLanding';
import { refuseFewerGuests, refuseMoreGuests } from '../logic/guestLimits';

type Props = {
  data: TicketDetail;
  restaurantId?: string;
  ticketId?: string;
  dealCategory?: string;
  source?: string;
};

/** The deal with its price, and the number of guests. */
export function DealGuestCounter({ data, restaurantId, ticketId, dealCategory, source }: Props) {
  const { count, increment, decrement, dealDetails, setDealDetails } = useContext(DealCounterContext);
  const { offer, displayFee, strikethroughFee, dealPrice, minMaxCover, menuImages } = data;
  const { min, max } = minMaxCover ?? {};
  const { header, cta } = offer ?? {};
  const dealTitle = header?.title;

  const publish = useEffectEvent(() => {
    if (!dealPrice || !min || !max || !dealTitle) return;
    setDealDetails?.({ dealPrice, dealMinCover: min, dealMaxCover: max, dealTitle });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the pay bar needs each new value.
  useEffect(() => publish(), [dealPrice, min, max, dealTitle]);

  const screen = getDealCategoryScreenName(dealCategory);
  const objectName = getDealPriceObjectName(dealCategory);

  function change(refusal: string | undefined, step: (() => void) | undefined, guestCount: number) {
    if (refusal) showToast(refusal);
    else step?.();
    const context = convertJsonToString({
      restaurantID: restaurantId,
      guestCount,
      dealId: ticketId,
      source,
    });
    logClickEvent(EVENTS.DEAL_GUEST_COUNTER(objectName), { screen, context });
  }

  function openMenu() {
    handleNavigation(cta?.link, undefined, undefined, false, menuImages ?? undefined);
    logClickEvent(EVENTS.DEAL_MENU_CLICK(objectName), { screen, context: restaurantId });
  }

  function openBenefits() {
    const link = header?.action?.link;
    if (!link) return;
    handleNavigation(link);
    logClickEvent(EVENTS.BENEFITS_CLICK, { screen: LOG_SCREEN_NAME.DEALSELECTION, context: restaurantId });
  }

  const seatsOnDate = dealDetails?.selectedDateInventory;
  const { height: logoHeight } = getWidthHeightStyles({ height: 100 }, header?.style ?? undefined);
  return (
    <View style={styles.section}>
      {!!dealTitle && (
        <View style={styles.heading}>
          {!!header?.imageId && (
            <ImageAutoScale
              source={{ uri: formatCloudinaryUrl(header.imageId, logoHeight) }}
              height={logoHeight}
            />
          )}
          <Text
            testID="dealPriceHeadingTitle"
            variant="header_H5"
            color="text_Highest_Emphasis"
            accessibilityRole="header"
            style={styles.shrinking}
          >
            {dealTitle}
          </Text>
        </View>
      )}
      <View style={styles.card}>
        <View style={styles.price}>
          <View style={styles.words}>
            <Text testID="dealPriceTitle" variant="body_B1_Bold" color="text_Highest_Emphasis">
              {offer?.title}
            </Text>
            {!!(displayFee || strikethroughFee) && (
              <View style={styles.fees}>
                {!!strikethroughFee && (
                  <Text variant="body_B2_Reg" color="text_Low_Emphasis" style={styles.struck}>
                    {strikethroughFee}
                  </Text>
                )}
                <Text variant="body_B2_Bold" color="text_High_Emphasis">
                  {displayFee}
                </Text>
              </View>
            )}
          </View>
          <AddButton
            value={count}
            size="normal"
            min={min}
            max={max}
            onClickIncrement={() =>
              change(refuseMoreGuests(count, { max }, seatsOnDate), increment, count + 1)
            }
            onClickDecrement={() => change(refuseFewerGuests(count, { min }), decrement, count - 1)}
          />
        </View>
        {!!(cta?.text && cta.link) && (
          <Pressable accessibilityRole="link" onPress={openMenu} style={styles.menu}>
            <Text variant="body_B2_Bold" color="primary">
              {cta.text}
            </Text>
            <Icon type={IconType.chevronRight} size={12} fillColor="primary" />
          </Pressable>
        )}
      </View>
      {!!header?.subtitle && (
        <Pressable
          accessibilityRole={header.action?.link ? 'link' : undefined}
          onPress={openBenefits}
          style={styles.benefits}
        >
          <Text variant="captionText" color="highlight" allowParser parserDictionary={BENEFIT_TAGS}>
            {header.subtitle}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const caption = { variant: 'captionText', color: 'highlight' };
const BENEFIT_TAGS = {
  b: { tag: Text, props: caption },
  bu: { tag: Text, props: { ...caption, style: { textDecorationLine: 'underline' } } },
  s: { tag: Text, props: { ...caption, style: { textDecorationLine: 'line-through' } } },
  default: { tag: Text, props: caption },
};
const { background_Primary, divider, highlight_Sub } = COLORS.light;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12 },
  shrinking: { flexShrink: 1 },
  card: { borderRadius: 16, backgroundColor: background_Primary, zIndex: 1, ...elevation(2) },
  price: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  words: { flex: 1, gap: 4 },
  fees: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  struck: { textDecorationLine: 'line-through' },
  menu: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingVertical: 14,
    borderTopWidth: 1,
    borderColor: divider,
  },
  benefits: {
    marginTop: -16,
    paddingTop: 16 + 8,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: highlight_Sub,
  },
});
