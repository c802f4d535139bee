import { AppBar } from '@fervola/components/AppBar';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { SmartList } from '@fervola/components/SmartList';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useBuyEventLandingLazyQuery } from '@fervola/graphql/generated/buyEventLanding';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { logClevertapEvent, logScreenViewed } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_EVENT_NAME, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DealCategory } from '@fervola/shell/constants';
import { showToast } from '@fervola/shell/toast';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ABOVE_PANEL } from '../cards/SlidingPanel';
import { DealSelectionShimmer } from '../DealSelectionShimmer';
import { EventProceedFooter } from './EventProceedFooter';
import { EventSeatMap } from './EventSeatMap';
import { EventTicketCategories, type ModifyTicketSelection } from './EventTicketCategories';
import type { EventLanding } from './logic/eventWidget';
import { changePick, isAtMost, type TicketPick } from './logic/ticketPick';

type Props = { route: { params?: { restaurantId?: string; ticketId?: string; dealCategory?: string } } };

const { TICKET_SELECTION } = LOG_SCREEN_NAME;

/** The tickets of one event. */
export function EventSelectionScreen({ route: { params = {} } }: Props) {
  const { restaurantId, ticketId, dealCategory = DealCategory.Events } = params;
  const texts = useUpdatedLocalization('BUYEVENT');
  const [pick, setPick] = useState<TicketPick>();
  const isViewTold = useRef(false);
  const { run, data, error } = useOnDemandQuery(useBuyEventLandingLazyQuery, ({ buyEventLanding }) => {
    if (buyEventLanding && !isViewTold.current) tellView(buyEventLanding);
  });
  const landing = data?.buyEventLanding;

  // Tickets may have sold out while the diner was in the cart.
  const ask = useCallback(
    () => run({ restaurant_id: restaurantId, event_id: ticketId }),
    [run, restaurantId, ticketId],
  );
  useFocusEffect(ask);
  usePageLoadLogging(TICKET_SELECTION, data, error);
  useEffect(() => logScreenViewed(TICKET_SELECTION), []);

  function tellView({ pageHeader }: EventLanding) {
    isViewTold.current = true;
    const { title, description } = pageHeader ?? {};
    logClevertapEvent(LOG_EVENT_NAME.FERVOLA_EVENT_SCREEN_VIEW, {
      userDetails: { customerID: AppGlobals.mervanId },
      eventDetails: {
        eventID: ticketId ?? '',
        eventName: title,
        eventCategory: 'General',
        restaurantId,
        eventStartDateTime: description,
        eventEndDateTime: description,
      },
    });
  }

  const modifyTicketSelection: ModifyTicketSelection = (isIncrement, dealId, inventory) => {
    if (dealId === null) return;
    if (isIncrement && isAtMost(pick, dealId, inventory)) {
      const limit = `${texts.max_error_subtext_1} ${inventory.max} ${texts.max_error_subtext_2}`;
      showToast(limit, 'warning', ABOVE_PANEL);
    }
    setPick(changePick(pick, isIncrement, dealId, inventory));
  };

  if (error) return <ErrorComponent hasBackButton handleClick={ask} />;

  return (
    <FvPageWrapper
      safeAreaEdges={['left', 'right']}
      showStatusBar
      statusBarBackgroundColor={COLORS.light.background_Primary}
    >
      <EventHeader data={landing?.pageHeader} />
      {landing ? (
        <SmartList
          dataList={landing.data}
          dependencies={[pick]}
          parentContainerStyle={styles.list}
          renderItem={({ item }) => {
            if (item?.__typename === 'EventMedia') {
              return (
                <EventSeatMap data={item.data} ticketId={ticketId} eventName={landing.pageHeader?.subtitle} />
              );
            }
            if (item?.__typename !== 'TicketListingEvents') return null;
            return (
              <EventTicketCategories
                data={item.data?.tickets}
                currentTicketState={pick}
                modifyTicketSelection={modifyTicketSelection}
                restaurantId={restaurantId}
                ticketId={ticketId}
              />
            );
          }}
        />
      ) : (
        <DealSelectionShimmer />
      )}
      {landing?.payCta && (
        <EventProceedFooter
          landing={landing}
          currentTicketState={pick}
          restaurantId={restaurantId}
          ticketId={ticketId}
          dealCategory={dealCategory}
        />
      )}
    </FvPageWrapper>
  );
}

const EventHeader = ({ data }: { data?: EventLanding['pageHeader'] }) => (
  <AppBar
    fillColor="text_Med_Emphasis"
    parentContainerStyle={styles.header}
    centerComponent={
      <View style={styles.titles}>
        <Text variant="body_B1_Med" numberOfLines={1} accessibilityRole="header">
          {data?.title}
        </Text>
        <Text variant="body_B3_Reg" color="text_Low_Emphasis" numberOfLines={1}>
          {data?.subtitle}
        </Text>
        <Text variant="body_B3_Reg" color="text_Low_Emphasis" numberOfLines={1}>
          {data?.description}
        </Text>
      </View>
    }
    rightComponent={<View style={styles.counterweight} />}
  />
);

const styles = StyleSheet.create({
  // Keeps the last kind of ticket clear of the footer.
  list: { paddingBottom: 100 },
  header: { alignItems: 'center', borderBottomWidth: 1, borderBottomColor: COLORS.light.divider },
  titles: { flex: 1, alignItems: 'center', paddingHorizontal: 12 },
  counterweight: { width: 20 },
});
