import { AppBar } from '@fervola/components/AppBar';
import { ErrorComponent } from '@fervola/components/ErrorComponent';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { SmartList } from '@fervola/components/SmartList';
import { COLORS } from '@fervola/design/theme/colors';
import { usePayBillLandingQuery } from '@fervola/graphql/generated/payBillLanding';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logNRCustomFervolaEvent } from '@fervola/shell/analytics/logging';
import { usePageLoadLogging } from '@fervola/shell/analytics/usePageLoadLogging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FETCH_POLICY, ORDER_TYPE, STATUS_BAR_STYLE, WINDOW_HEIGHT } from '@fervola/shell/constants';
import { goBack } from '@fervola/shell/navigation';
import { isIOS } from '@fervola/shell/platformFlags';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PickRestaurant } from './components/AreYouHereList';
import { PayBillLandingShimmer } from './components/PayBillLandingShimmer';
import { PayBillLandingWidget } from './components/PayBillLandingWidget';
import { usePayBillModal } from './usePayBillModal';

const { PAYBILL_LANDING, FV_HOME } = LOG_SCREEN_NAME;
const { LITE_MODE_BACK_CLICK, LITE_MODE_PAY_BILL_LANDING_ERROR } = LITE_MODE_EVENTS;

/** The short way to pay a bill, for a diner on a poor network. */
export function PayBillLandingScreen() {
  const { data, loading, error, refetch } = usePayBillLandingQuery({
    variables: { isFervolaLiteMode: AppGlobals.isFervolaLiteMode },
    fetchPolicy: FETCH_POLICY,
    notifyOnNetworkStatusChange: true,
  });
  usePageLoadLogging(PAYBILL_LANDING, data, error);
  const { payBill, progress } = usePayBillModal();

  const pick: PickRestaurant = (restaurantId, name, locality) => {
    if (restaurantId) {
      payBill({ restaurantId, name, locality, cartType: ORDER_TYPE.FERVOLA, sourceScreen: FV_HOME });
    }
  };

  function leave() {
    setNetworkStrengthEvents(EVENTS.LITE_MODE, { screen: PAYBILL_LANDING });
    logNRCustomFervolaEvent(PAYBILL_LANDING, LITE_MODE_BACK_CLICK);
    setNetworkStrengthEvents(EVENTS.BACK_CLICK, { screen: PAYBILL_LANDING });
    AppGlobals.isFervolaLiteMode = false;
    goBack();
  }

  const { top } = useSafeAreaInsets();
  if (loading) return <PayBillLandingShimmer />;
  if (error) return <FailedLanding retry={() => refetch().catch(() => {})} />;

  return (
    <View style={styles.page}>
      <FvStatusBar barStyle={STATUS_BAR_STYLE.DARK_CONTENT} />
      <SmartList
        dataList={data?.payBillLanding?.data?.filter(widget => widget !== null)}
        dependencies={[data]}
        renderItem={({ item, index }) => (
          <PayBillLandingWidget widget={item} index={index} handlePayBillPress={pick} />
        )}
      />
      <View pointerEvents="box-none" style={[styles.bar, { top: Math.max(isIOS ? 40 : 10, top) }]}>
        <AppBar fillColor="text_Med_Emphasis" onBackIconPress={leave} />
      </View>
      {progress}
    </View>
  );
}

function FailedLanding({ retry }: { retry: () => void }) {
  useEffect(() => {
    if (AppGlobals.isFervolaLiteMode)
      logNRCustomFervolaEvent(PAYBILL_LANDING, LITE_MODE_PAY_BILL_LANDING_ERROR);
  }, []);
  return <ErrorComponent hasBackButton handleClick={retry} />;
}

const styles = StyleSheet.create({
  page: { height: WINDOW_HEIGHT, backgroundColor: COLORS.light.background_Primary },
  bar: { position: 'absolute', left: 0, right: 0 },
});
