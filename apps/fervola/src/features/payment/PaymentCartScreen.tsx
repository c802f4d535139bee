import { useReactiveVar } from '@apollo/client/react';
import { ActivityIndicator } from '@fervola/components/ActivityIndicator';
import { AppBar } from '@fervola/components/AppBar';
import { DebouncedTouchable } from '@fervola/components/DebouncedTouchable';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { PageSpinner } from '@fervola/components/PageSpinner';
import { SmartList } from '@fervola/components/SmartList';
import { WarningFilled } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { locationBasedAlertThreshold, locationBasedPaymentAlert } from '@fervola/graphql/clientState';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import {
  logClickEvent,
  logImpression,
  logNRCustomFervolaEvent,
  startPerfMonitor,
  stopPerfMonitor,
} from '@fervola/shell/analytics/logging';
import { LITE_MODE_EVENTS, LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import {
  APPBAR_TEXT_OVERFLOW_WIDTH,
  PAYMENT_CONSTANT,
  PERFORMANCE_CONSTANT,
  STATUS_BAR_STYLE,
  WINDOW_WIDTH,
} from '@fervola/shell/constants';
import { goBack } from '@fervola/shell/navigation';
import { openHelpWebview } from '@fervola/shell/openHelpWebview';
import { isAndroid } from '@fervola/shell/platformFlags';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { currencyFormat } from '@fervola/shell/utilities/currencyFormat';
import { useConstructor } from '@fervola/shell/utilities/useConstructor';
import { Picture } from '@platform/Picture';
import { passBackOn } from '@platform/passBackOn';
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CouponNews } from './CouponNews';
import { PaymentCartWidget } from './components/PaymentCartWidget';
import { SettleBillFooter } from './components/SettleBillFooter';
import type { TicketContext } from './data/useDiscount';
import { usePaymentCart } from './data/usePaymentCart';
import { FailedCart } from './FailedCart';
import { useCurrentGpsLocation } from './useCurrentGpsLocation';

type Props = {
  route: {
    params?: {
      restaurantID?: string;
      /** Rupees; a text when it comes from a link. */
      totalBillAmount?: number | string;
      cartType?: string;
      sourceScreen?: string;
      dealCategory?: string;
      ticketCtx?: TicketContext | string;
    };
  };
};

const { PAYMENT_CART } = LOG_SCREEN_NAME;
const STUCK_FROM = 30;

/** A restaurant's bill, ready to be paid. */
export function PaymentCartScreen({ route: { params = {} } }: Props) {
  const { restaurantID = '', cartType, sourceScreen = '', dealCategory, ticketCtx } = params;
  const billedAmount = Number(params.totalBillAmount) || 0;
  const cart = usePaymentCart({
    cartType,
    restaurantId: restaurantID,
    billedAmount,
    dealCategory,
    ticketCtx,
  });
  const { cartRestaurant: restaurant, invalidCoupon } = cart;
  const billCart = cart.cart?.kind === 'bill' ? cart.cart : undefined;
  const { coupon, bill, footer, headerWidget } = billCart?.data ?? {};
  const pricing = bill?.fervolaPricingInfo;

  const isAlertOn = useReactiveVar(locationBasedPaymentAlert);
  const locationThreshold = useReactiveVar(locationBasedAlertThreshold);
  const rxLatLng = restaurant?.restaurant_lat_long;
  const [position, distanceWarning] = useCurrentGpsLocation({ rxLatLng, locationThreshold });
  const [isStickHeader, setIsStickHeader] = useState(false);
  const { bottom } = useSafeAreaInsets();

  useConstructor(() => startPerfMonitor(PAYMENT_CART, PERFORMANCE_CONSTANT.PAGE_LOAD));
  useEffect(() => {
    setNetworkStrengthEvents(EVENTS.NETWORK_STRENGTH, { screen: PAYMENT_CART }, true);
  }, []);

  const isPriced = !!pricing?.billToPay;
  const tellPrice = useEffectEvent(() => {
    const context = { restaurantID, startingBillValue: pricing?.billToPay, sourceScreenValue: sourceScreen };
    logImpression(EVENTS.PAY_BTN_VIEW, { screen: PAYMENT_CART, context: convertJsonToString(context) });
    stopPerfMonitor(PAYMENT_CART, PERFORMANCE_CONSTANT.PAGE_LOAD);
  });
  useEffect(() => {
    if (isPriced) tellPrice();
  }, [isPriced]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told again when either place changes.
  useEffect(() => {
    if (!distanceWarning || !position) return;
    const context = convertJsonToString({
      cust_location: `${position.lat}, ${position.lng}`,
      rest_id: restaurantID,
      rest_location: rxLatLng,
    });
    logImpression(EVENTS.PAYMENT_LOCATION_ALERT_VIEWED, { screen: PAYMENT_CART, context });
  }, [distanceWarning, position?.lat, position?.lng, rxLatLng, restaurantID]);

  useEffect(() => {
    // The new cart begins at its top.
    if (cart.apiError) setIsStickHeader(false);
    if (cart.apiError && AppGlobals.isFervolaLiteMode) {
      logNRCustomFervolaEvent(PAYMENT_CART, LITE_MODE_EVENTS.LITE_MODE_PAYMENT_CART_ERROR);
    }
  }, [cart.apiError]);

  if (cart.initialLoading) {
    return <PageSpinner onRequestClose={() => goBack()} />;
  }
  if (cart.apiError || !billCart?.data || !billCart.cartWidget?.length) return <FailedCart cart={cart} />;

  const area = restaurant?.restaurant_display_area_name || restaurant?.restaurant_locality;
  const location =
    [area, restaurant?.restaurant_city].filter(Boolean).join(', ') || restaurant?.restaurant_address;

  function pay() {
    cart.checkForPaymentLink();
    logClickEvent(EVENTS.PAY_BTN_CLICK, { screen: PAYMENT_CART, context: restaurantID });
  }

  const widget = {
    totalBillAmount: currencyFormat(billedAmount) ?? '',
    totalBillAmountRaw: billedAmount,
    cart: billCart,
    togglePlan: cart.addBrenzoYelvoPlan,
    openCouponListing() {
      cart.goToApplyCouponScreen();
      logImpression(EVENTS.COUPON_SCREEN, { screen: PAYMENT_CART });
    },
    onCouponRemoved() {
      cart.removeCoupon();
      const context = coupon?.coupon ?? undefined;
      logClickEvent(EVENTS.CART_REMOVE_COUPON_CLICK, { screen: PAYMENT_CART, context });
    },
    updateTippingAmount: cart.updateTippingAmountToCart,
  };

  return (
    <View style={styles.page}>
      <SmartList
        dataList={billCart.cartWidget.filter(name => name !== null)}
        dependencies={[billCart]}
        // Keyed by name, so that a part keeps its state, such as the open tips, when another one moves it.
        keyExtractor={name => name}
        renderItem={({ item }) => <PaymentCartWidget widgetCard={item} {...widget} />}
        scrollThresholdTrigger={STUCK_FROM}
        onScrollThresholdReached={setIsStickHeader}
        ListFooterComponent={<View style={{ height: bottom + (footer ? 50 : 0) }} />}
      />
      <PaymentCartHeader
        isStickHeader={isStickHeader}
        restaurantName={restaurant?.restaurant_name}
        restaurantLocation={location}
        restaurantID={restaurantID}
        helpIcon={headerWidget?.helpIconImage}
      />
      <FvStatusBar
        backgroundColor="transparent"
        barStyle={isStickHeader ? STATUS_BAR_STYLE.DARK_CONTENT : STATUS_BAR_STYLE.LIGHT_CONTENT}
      />
      {footer ? (
        <SettleBillFooter
          footer={footer}
          restaurantId={restaurantID}
          goToPaymentsPage={cart.createOrderForReservation}
        />
      ) : (
        <ProceedToPayButton
          goToPaymentsPage={pay}
          billToPay={pricing?.billToPay}
          yelvoPlanIncludeText={headerWidget?.brenzoYelvoPlanText}
          alertText={isAlertOn ? distanceWarning : null}
        />
      )}
      <CouponNews
        screenName={PAYMENT_CART}
        event={EVENTS.CART_COUPON_SAVINGS_POPUP}
        couponData={coupon}
        discounts={bill?.discounts}
        invalidCoupon={invalidCoupon}
        toldCoupon={cart.toldCoupon}
      />
      {(cart.refetchInProgress || cart.isPaying) && (
        <ActivityIndicator
          isFullScreen
          size="large"
          color={COLORS.light.positive}
          onRequestClose={cart.isPaying ? undefined : passBackOn}
        />
      )}
    </View>
  );
}

type HeaderProps = {
  isStickHeader: boolean;
  restaurantName?: string | null;
  restaurantLocation?: string | null;
  restaurantID: string;
  helpIcon?: string | null;
};

function PaymentCartHeader({
  isStickHeader,
  restaurantName,
  restaurantLocation,
  restaurantID,
  helpIcon,
}: HeaderProps) {
  const { light, dark } = COLORS;
  const theme = isStickHeader ? light : dark;
  const { top } = useSafeAreaInsets();

  function openHelp() {
    openHelpWebview(AppGlobals.webHostUrl, restaurantID, undefined, true);
    logClickEvent(EVENTS.HELP_CLICK, { screen: PAYMENT_CART });
  }

  return (
    <View
      style={[
        styles.header,
        { paddingTop: Math.max(isAndroid ? 24 : 34, top) },
        isStickHeader && styles.stuck,
      ]}
    >
      <AppBar
        fillColor={isStickHeader ? 'text_Highest_Emphasis' : 'background_Primary'}
        parentContainerStyle={styles.bar}
        centerComponent={
          <View style={styles.heading}>
            <Text
              testID="payment-cart-screen-heading"
              variant="body_B1_Bold"
              color={theme.text_Highest_Emphasis}
              accessibilityRole="header"
              numberOfLines={1}
            >
              {`${PAYMENT_CONSTANT.PAYING}: ${restaurantName ?? ''}`}
            </Text>
            <Text
              testID="payment-cart-screen-subHeading"
              variant="body_B3_Reg"
              color={theme.text_Med_Emphasis}
              numberOfLines={1}
            >
              {restaurantLocation}
            </Text>
          </View>
        }
        rightComponent={
          <DebouncedTouchable
            testID="help-button"
            accessibilityRole="button"
            accessibilityLabel="Help"
            hitSlop={HELP_AREA}
            onPress={openHelp}
          >
            <Picture source={{ uri: formatCloudinaryUrl(helpIcon, 32) }} style={styles.help} />
          </DebouncedTouchable>
        }
      />
    </View>
  );
}

type ButtonProps = {
  goToPaymentsPage: () => void;
  billToPay?: string | null;
  yelvoPlanIncludeText?: string | null;
  alertText?: string | null;
};

function ProceedToPayButton({ goToPaymentsPage, billToPay, yelvoPlanIncludeText, alertText }: ButtonProps) {
  const { PROCEED_TO_PAY } = useUpdatedLocalization('PAYMENT.PAYMENT-SUCCESS');
  const { bottom } = useSafeAreaInsets();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={goToPaymentsPage}
      style={[styles.pay, { bottom: 16 + bottom }]}
    >
      {!!alertText && (
        <View style={styles.alert}>
          <WarningFilled />
          <Text
            variant="body_B3_Reg"
            color={COLORS.custom.warning_brown}
            numberOfLines={1}
            allowParser
            parserDictionary={ALERT_TAGS}
          >
            {alertText}
          </Text>
        </View>
      )}
      <View style={[styles.button, !!alertText && styles.underAlert]}>
        <Text variant="body_B1_Bold" color="text_Button_Primary">
          {`${PROCEED_TO_PAY} ${STRING_LABELS.INR_CURRENCY_SYMBOL}${billToPay ?? ''}`}
        </Text>
        {!!yelvoPlanIncludeText && (
          <Text variant="body_B3_Reg" color="text_Button_Primary">
            {yelvoPlanIncludeText}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const HELP_AREA = { top: 20, bottom: 20, left: 40, right: 10 };
const ALERT_TAGS = {
  em: { tag: Text, props: { variant: 'body_B2_Bold', style: { color: COLORS.custom.warning_brown } } },
};
const { light, custom } = COLORS;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: light.background_Primary },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 2 },
  stuck: { backgroundColor: light.background_Primary, boxShadow: '0px 4px 8px rgba(0,0,0,0.1)' },
  bar: { alignItems: 'center' },
  heading: { flex: 1, maxWidth: APPBAR_TEXT_OVERFLOW_WIDTH, paddingHorizontal: 16 },
  help: { width: 32, height: 32 },
  pay: { position: 'absolute', alignSelf: 'center', width: 0.9 * WINDOW_WIDTH },
  alert: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: custom.warning_sub_brown,
  },
  button: {
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: light.positive,
  },
  underAlert: { height: 48, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
});
