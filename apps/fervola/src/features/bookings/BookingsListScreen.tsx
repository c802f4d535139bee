import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvPageWrapper } from '@fervola/components/FvPageWrapper';
import { useNativeBars } from '@fervola/components/FvStatusBar';
import { SmartList } from '@fervola/components/SmartList';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useBookingsListDetailLazyQuery } from '@fervola/graphql/generated/bookingsListDetail';
import { useOnDemandQuery } from '@fervola/graphql/useOnDemandQuery';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { STATUS_BAR_STYLE } from '@fervola/shell/constants';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { BookingsListShimmer } from './BookingsListShimmer';
import { BookingsListItem } from './components/BookingsListItem';

type Props = { route: { params?: { dealCategory?: string; restaurantId?: string } } };

/** The diner's bookings of one kind, perhaps at one restaurant only. */
export function BookingsListScreen({ route: { params } }: Props) {
  const { dealCategory = '', restaurantId = '' } = params ?? {};
  const { run, data, loading, error } = useOnDemandQuery(useBookingsListDetailLazyQuery);
  usePageLoadLogging(LOG_SCREEN_NAME.BOOKING_LIST_DETAILS, data, error);
  useNativeBars({ barStyle: STATUS_BAR_STYLE.DARK_CONTENT });

  const load = () => run({ dealCategory, restaurantId });
  const open = useEffectEvent(() => {
    load();
    logImpression(EVENTS.YOUR_BOOKINGS, { screen: LOG_SCREEN_NAME.FV_HOME });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link back to the list wants it as it is now.
  useEffect(() => open(), [params]);

  if (error && !loading) return <ErrorComponent hasBackButton handleClick={load} />;
  if (loading || !data) return <BookingsListShimmer />;

  const { header, bookedDealList } = data.bookingsListDetail?.data?.find(widget => widget)?.data ?? {};
  return (
    <FvPageWrapper
      testID="BookingsListDetailContainer"
      safeAreaEdges={['top', 'bottom']}
      showAppBar
      appBarProps={{
        fillColor: 'text_High_Emphasis',
        parentContainerStyle: styles.bar,
        centerComponent: (
          <Text testID="appbar-title" variant="body_B1_Bold" accessibilityRole="header" numberOfLines={1}>
            {header?.title}
          </Text>
        ),
      }}
    >
      <View style={styles.page}>
        <SmartList
          testID="bookingsListDetailScreenSmartListId"
          dataList={bookedDealList}
          dependencies={[data]}
          renderItem={({ item, index }) => <BookingsListItem widgetCard={item} verticalPosition={index} />}
          ListHeaderComponent={
            header?.subtitle ? (
              <Text variant="header_H5" style={styles.subtitle}>
                {header.subtitle}
              </Text>
            ) : (
              <View style={styles.noSubtitle} />
            )
          }
        />
      </View>
    </FvPageWrapper>
  );
}

const styles = StyleSheet.create({
  bar: { height: 64, alignItems: 'center', gap: 16 },
  page: { flex: 1, backgroundColor: COLORS.light.background_Secondary },
  subtitle: { margin: 16 },
  noSubtitle: { height: 20 },
});
