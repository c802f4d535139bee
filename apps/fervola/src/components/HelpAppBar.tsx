import { useReactiveVar } from '@apollo/client/react';
import { Icon, IconType } from '@fervola/design/Icon';
import { HelpFilledIcon } from '@fervola/design/icons';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { getSvgFillColor, getTextFillColor } from '@fervola/design/utilities/appBarColors';
import { isLoggedInVariable } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { DealCategory, TOLQ_BOOKING, WINDOW_WIDTH } from '@fervola/shell/constants';

import { goBack, resetNavigationToHome } from '@fervola/shell/navigation';
import { openHelpWebview } from '@fervola/shell/openHelpWebview';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { DebouncedTouchable } from './DebouncedTouchable';
import { IconButton } from './IconButton';

type Props = {
  /** Draws a solid bar with the page's title; otherwise the buttons lie over the picture. */
  showAppBar?: boolean;
  sourceScreen?: string;
  restaurantInfo?: { name?: string | null; locality?: string | null } | null;
  restaurantId?: string | null;
  orderId?: string | null;
  dealCategory?: string | null;
  handleBackClick?: () => void;
  /** "Back" opens a new home, which asks the server again. */
  refreshData?: boolean;
  hideBackButton?: boolean;
  onSharePress?: () => void;
  showShareIcon?: boolean;
  hideHelpIcon?: boolean;
  customParentStyle?: StyleProp<ViewStyle>;
};

const { RESTAURANT_DETAIL, BOOKED_DEAL_DETAIL, BOOKING_SUCCESS } = LOG_SCREEN_NAME;
const BOOKING_HELP: Record<string, AnalyticsEvent> = {
  [BOOKED_DEAL_DETAIL]: EVENTS.DEAL_DETAIL_HELP_CLICK,
  [BOOKING_SUCCESS]: EVENTS.BOOKING_HELP_CLICK,
};

/** The bar that floats over the top of a restaurant's page and of a booking's. */
export function HelpAppBar({
  showAppBar = false,
  sourceScreen = '',
  restaurantInfo,
  restaurantId,
  orderId,
  dealCategory,
  handleBackClick,
  refreshData = false,
  hideBackButton = false,
  onSharePress,
  showShareIcon = true,
  hideHelpIcon = false,
  customParentStyle,
}: Props) {
  const isLoggedIn = useReactiveVar(isLoggedInVariable);
  const titles = useUpdatedLocalization('BOOKED-DEAL-DETAIL');
  const helpText = useUpdatedLocalization('RESTAURANT-DETAIL')['DEALS-FOR-YOU'].HELP;
  const isRestaurant = sourceScreen === RESTAURANT_DETAIL;
  const isBooking = sourceScreen in BOOKING_HELP;
  const isOverImage = isRestaurant && !showAppBar;
  const textColor = getTextFillColor(showAppBar, sourceScreen);
  const { name, locality } = restaurantInfo ?? {};

  function titleOf() {
    if (!isBooking) return name;
    if (dealCategory === DealCategory.Reservation) return titles.RESERVATION_TITLE;
    return dealCategory === DealCategory.PreBook_PrePaid_Redeem ? undefined : titles.TITLE;
  }

  function leave() {
    handleBackClick?.();
    if (isBooking) return;
    if (refreshData) resetNavigationToHome(true);
    else goBack();
  }

  function openHelp() {
    const { webHostUrl } = AppGlobals;
    if (isRestaurant) openHelpWebview(webHostUrl, restaurantId, undefined, true);
    else openHelpWebview(webHostUrl, undefined, orderId, false, TOLQ_BOOKING);
    const about = restaurantId ? { restaurant_id: restaurantId } : { orderId: orderId ?? undefined };
    const context = convertJsonToString(about);
    logClickEvent(BOOKING_HELP[sourceScreen] ?? EVENTS.HELP_BUTTON_CLICK, { screen: sourceScreen, context });
  }

  const border = isRestaurant ? light.border_Secondary : light.text_Med_Emphasis;
  return (
    <View testID="appBarMain" style={[styles.bar, showAppBar && styles.solid, customParentStyle]}>
      <View testID="appBarIconView" style={styles.start}>
        {!hideBackButton && (
          <IconButton
            type={IconType.arrowBack}
            size={20}
            fillColor={textColor}
            accessibilityLabel="Back"
            handlePress={leave}
            customStyle={isOverImage && styles.backing}
          />
        )}
        {showAppBar && (
          <View style={styles.titles}>
            <Text
              testID="appBarIconTitle"
              variant="body_B1_Bold"
              color="text_Highest_Emphasis"
              accessibilityRole="header"
              numberOfLines={1}
              style={isLoggedIn && styles.titleByHelp}
            >
              {titleOf()}
            </Text>
            {!!locality && (
              <Text
                testID="appBarIconLocality"
                variant="body_B3_Reg"
                color="text_Med_Emphasis"
                numberOfLines={1}
                style={isLoggedIn && styles.localityByHelp}
              >
                {locality}
              </Text>
            )}
          </View>
        )}
      </View>
      <View style={styles.end}>
        {onSharePress && showShareIcon && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Share"
            hitSlop={12}
            onPress={onSharePress}
            style={!hideHelpIcon && styles.share}
          >
            <Icon type={IconType.iosShare} size={20} fillColor={textColor} />
          </TouchableOpacity>
        )}
        {isLoggedIn && !hideHelpIcon && (
          <DebouncedTouchable
            testID="appBarButton"
            accessibilityRole="button"
            activeOpacity={0.5}
            onPress={openHelp}
            style={[
              styles.help,
              isOverImage ? styles.helpOverImage : { borderWidth: 1, borderColor: border },
            ]}
          >
            <Text testID="appBarButtonText" variant="body_B2_Bold" color={textColor}>
              {helpText}
            </Text>
            <View testID="appBarImage2" style={styles.helpIcon}>
              <HelpFilledIcon width={12} height={12} fillColor={getSvgFillColor(showAppBar, sourceScreen)} />
            </View>
          </DebouncedTouchable>
        )}
      </View>
    </View>
  );
}

const { light } = COLORS;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    zIndex: 1,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(18),
  },
  solid: {
    backgroundColor: light.background_Primary,
    elevation: 6,
    boxShadow: '0px 5px 7px rgba(0,0,0,0.25)',
  },
  start: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  backing: { width: 35, height: 35, borderRadius: 20, backgroundColor: light.text_Low_Emphasis },
  titles: { marginLeft: 16, justifyContent: 'center', flexShrink: 1 },
  titleByHelp: { maxWidth: WINDOW_WIDTH / 2, marginTop: 4 },
  localityByHelp: { maxWidth: WINDOW_WIDTH * 0.6, paddingRight: 20 },
  end: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  share: { marginRight: 16 },
  help: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: scaleSize(74),
    borderRadius: scaleSize(6),
    paddingHorizontal: scaleSize(15),
    paddingVertical: scaleSize(8),
  },
  helpOverImage: { backgroundColor: light.text_Low_Emphasis },
  helpIcon: { marginLeft: scaleSize(5) },
});
