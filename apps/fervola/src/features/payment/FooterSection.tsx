import { DebouncedTouchable } from '@fervola/components/DebouncedTouchable';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { buildConfigVariable } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppRoutes } from '@fervola/shell/AppRoutes';
import { DEFAULT_POSITION, logClickEvent } from '@fervola/shell/analytics/logging';
import {
  DEFAULT_STRING_VALUE,
  LOG_OBJECT_NAME,
  LOG_OBJECT_VALUE,
  LOG_SCREEN_NAME,
} from '@fervola/shell/analytics/vocabulary';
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
const DONE_OBJECTS: Record<string, string> = {
  [LOG_SCREEN_NAME.BOOKED_DEAL_DETAIL]: LOG_OBJECT_NAME.DEAL_DETAIL,
  [LOG_SCREEN_NAME.BOOKING_SUCCESS]: LOG_OBJECT_NAME.BOOKING_DETAILS,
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
    const object = DONE_OBJECTS[usageScreen] ?? LOG_OBJECT_NAME.DONE_BTN;
    logClickEvent(usageScreen, object, LOG_OBJECT_VALUE.DONE_CLICK, DEFAULT_POSITION, context);
  }

  function openHelp() {
    openHelpWebview(buildConfigVariable().webHostUrl, undefined, orderJobId, false, referalValue);
    const context = orderJobId || DEFAULT_STRING_VALUE;
    logClickEvent(usageScreen, LOG_OBJECT_NAME.HELP, LOG_OBJECT_VALUE.HELP_CLICK, DEFAULT_POSITION, context);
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
