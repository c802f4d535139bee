import { DebouncedTouchable } from '@fervola/components/DebouncedTouchable';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { DEFAULT_STRING_VALUE, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DealCategory } from '@fervola/shell/constants';
import { SCREENS } from '@fervola/shell/enumerations';
import { canGoBack, goBack, resetNavigationToHome } from '@fervola/shell/navigation';
import { openHelpWebview } from '@fervola/shell/openHelpWebview';
import { Button } from '@foundation/buttons/Button';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  /** The screen that opened the page. */
  sourceScreen?: string | null;
  orderJobId?: string | null;
  /** Tells the help page what the question is about. */
  referalValue?: string;
  /** The page's name in analytics. */
  usageScreen?: string;
  dealCategory?: string | null;
  cantGoBackToPreviousScreen?: boolean;
};

type Screens = (string | null | undefined)[];
/** Screens that list bookings, to which the diner goes back. */
const LISTS: Screens = [
  AppRoutes.HomeScreens.HomeMain,
  AppRoutes.BookingsListDetailScreen.BookingsListDetail,
  AppRoutes.DetailScreens.Details,
];
/** Pages after which the home has something new to show. */
const CHANGES: Screens = [
  SCREENS.DEAL_SUCCESS_ANIMATION,
  SCREENS.PAYMENT_SUCCESS_ANIMATION,
  SCREENS.DEAL_CART,
  AppRoutes.HomeScreens.HomeMain,
];
const BOOKING_DONE: Record<string, AnalyticsEvent> = {
  [LOG_SCREEN_NAME.BOOKED_DEAL_DETAIL]: EVENTS.DEAL_DETAIL_DONE_CLICK,
  [LOG_SCREEN_NAME.BOOKING_SUCCESS]: EVENTS.BOOKING_DONE_CLICK,
};

/** The buttons that end a purchase, or lead to help with it. */
export function FooterSection({
  sourceScreen,
  orderJobId,
  referalValue,
  usageScreen = DEFAULT_STRING_VALUE,
  dealCategory,
  cantGoBackToPreviousScreen = false,
}: Props) {
  const texts = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const { bottom } = useSafeAreaInsets();
  const isFromList = LISTS.includes(sourceScreen);
  const hasHelp = !isFromList || dealCategory === DealCategory.Events_Post_Payment;

  function finish() {
    if (canGoBack() && !cantGoBackToPreviousScreen && isFromList) goBack();
    else resetNavigationToHome(cantGoBackToPreviousScreen || CHANGES.includes(sourceScreen));
    const context = JSON.stringify({ booking_id: orderJobId ?? '', dealCategory: dealCategory ?? '' });
    logClickEvent(BOOKING_DONE[usageScreen] ?? EVENTS.DONE_CLICK, { screen: usageScreen, context });
  }

  function openHelp() {
    openHelpWebview(AppGlobals.webHostUrl, undefined, orderJobId, false, referalValue);
    const context = orderJobId || DEFAULT_STRING_VALUE;
    logClickEvent(EVENTS.HELP_CLICK, { screen: usageScreen, context });
  }

  return (
    <LinearGradient
      colors={GRADIENT_COLORS.white_gradient}
      style={[styles.bar, { paddingBottom: Math.max(hasHelp ? 45 : 0, bottom) }]}
    >
      <Button variant="primary" buttonSize="large" onPress={finish} style={styles.done}>
        <Text variant="header_H5" color="background_Button_Secondary">
          {texts.PAYMENT_DONE}
        </Text>
      </Button>
      {hasHelp && (
        <View style={styles.help}>
          <Text variant="body_B2_Bold">{`${texts.PAYMENT_NEED_HELP} `}</Text>
          <DebouncedTouchable accessibilityRole="link" hitSlop={12} onPress={openHelp}>
            <Text variant="body_B2_Bold" color={COLORS.custom.orange}>
              {texts.PAYMENT_VIEW_HELP}
            </Text>
          </DebouncedTouchable>
        </View>
      )}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', paddingTop: 16 },
  done: { width: 125, marginBottom: 20, borderRadius: 15, backgroundColor: COLORS.custom.orange },
  help: { flexDirection: 'row' },
});
