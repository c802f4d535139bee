import { AppBar } from '@fervola/components/AppBar';
import { Celebration } from '@fervola/components/Celebration';
import { FvStatusBar } from '@fervola/components/FvStatusBar';
import { LoadingPopup } from '@fervola/components/LoadingPopup';
import { PageSpinner } from '@fervola/components/PageSpinner';
import { PayBillCta } from '@fervola/components/PayBillCta';
import { SmartList } from '@fervola/components/SmartList';
import { COLORS } from '@fervola/design/theme/colors';
import { CouponNews } from '@fervola/features/payment/CouponNews';
import { isSoldOut } from '@fervola/features/payment/data/Cart';
import { usePaymentCart } from '@fervola/features/payment/data/usePaymentCart';
import { FailedCart } from '@fervola/features/payment/FailedCart';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { AppGlobals } from '@fervola/shell/AppGlobals';
import { setNetworkStrengthEvents } from '@fervola/shell/analytics/connectionQuality';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, startPerfMonitor, stopPerfMonitor } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import {
  COMBINED_INVENTORY_MIGRATION_XP,
  DealCategory,
  ORDER_TYPE,
  PERFORMANCE_CONSTANT,
  STATUS_BAR_STYLE,
} from '@fervola/shell/constants';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { isReservation } from '@fervola/shell/deals/categories';
import { forceRefreshCombinedInventory } from '@fervola/shell/host/hostBridge';
import { goBack } from '@fervola/shell/navigation';
import { currencyFormat } from '@fervola/shell/utilities/currencyFormat';
import { useConstructor } from '@fervola/shell/utilities/useConstructor';
import { useIsRead } from '@platform/useIsRead';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DealCartReviewHeader } from './cart/DealCartReviewHeader';
import { DealCartWidget } from './cart/DealCartWidget';
import { getDealCartPopupContent } from './cart/getDealCartPopupContent';
import { priceOf } from './logic/priceOf';

type Props = {
  route: {
    params?: {
      restaurantId?: string;
      dealCategory?: string;
      /** The price of one unit; a text when it comes from a link, as is `count`. */
      dealPrice?: number | string;
      count?: number | string;
      reservationTime?: string;
      groupName?: string;
      name?: string;
      id?: string;
      itemId?: string;
      variantId?: string;
      selectedItems?: readonly object[];
      cartType?: string;
      source?: string;
    };
  };
};

const { DEAL_CART } = LOG_SCREEN_NAME;
const SEE_THROUGH: (string | undefined)[] = [DealCategory.Prepaid, DealCategory.BAU];
const POPUP_ICON = 100;

/** The last look at a booking or a purchase before paying. */
export function DealCart({ route: { params = {} } }: Props) {
  const { restaurantId = '', dealCategory, dealPrice, count, selectedItems, source } = params;
  const { reservationTime, groupName, name, id, itemId, variantId } = params;
  const billedAmount = priceOf(Number(dealPrice), Number(count));
  const cart = usePaymentCart({
    cartType: params.cartType || ORDER_TYPE.DEAL_TICKET_PURCHASE,
    restaurantId,
    billedAmount,
    tolqSlot: { reservationTime, groupName, name, id, itemId, count, variantId },
    dealCategory,
    ticketCtx: {},
    selectedItems,
  });
  const { cartRestaurant: restaurant, invalidCoupon, validationResult } = cart;
  const dealCart = cart.cart?.kind === 'deal' ? cart.cart : undefined;
  const texts = useUpdatedLocalization('PAYMENT.DEAL-CART');
  const isRead = useIsRead(dealCart?.proceedBtnText);
  const [isCelebrating, setIsCelebrating] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const screenName = getDealCategoryScreenName(dealCategory);

  useConstructor(() => startPerfMonitor(DEAL_CART, PERFORMANCE_CONSTANT.PAGE_LOAD));
  useEffect(() => {
    setNetworkStrengthEvents(EVENTS.NETWORK_STRENGTH, { screen: DEAL_CART }, true);
  }, []);

  const welcome = useEffectEvent(() => {
    stopPerfMonitor(DEAL_CART, PERFORMANCE_CONSTANT.PAGE_LOAD);
    if (dealCart?.showEntryConfetti) setIsCelebrating(true);
  });
  useEffect(() => {
    if (!cart.initialLoading) welcome();
  }, [cart.initialLoading]);

  if (cart.initialLoading) {
    return <PageSpinner onRequestClose={() => goBack()} />;
  }
  if (cart.apiError || !dealCart || !(dealCart.cartWidget?.length || isSoldOut(dealCart))) {
    return <FailedCart cart={cart} />;
  }

  const { cartWidget } = dealCart;
  const widgets = cartWidget?.filter(widget => widget !== null);
  const discount = widgets?.find(widget => widget.__typename === 'DiscountWidget')?.data;
  const popup = getDealCartPopupContent(validationResult, texts);

  function editBooking() {
    logClickEvent(EVENTS.DEAL_SOLD_EDIT_CLICK, { screen: screenName, context: restaurantId });
    cart.dismissValidationResult();
    goBack();
    if (AppGlobals.isCombinedInventoryXpEnabled !== COMBINED_INVENTORY_MIGRATION_XP.DEFAULT) {
      forceRefreshCombinedInventory();
    }
  }

  function pay() {
    if (dealCart?.skipPayment && !isRead()) return;
    const bill = widgets?.find(widget => widget.__typename === 'BillDetailWidget')?.data;
    const context = convertJsonToString({
      restaurantID: restaurantId,
      dealId: itemId,
      deal_category: dealCategory,
      guests: count,
      slot_details: reservationTime,
      bill_details: bill?.billEntries?.map(entry => ({ [entry?.id ?? '']: entry?.rightElement?.text })),
      source,
    });
    if (isReservation(dealCategory)) {
      logClickEvent(EVENTS.CONFIRM_CLICK, { screen: LOG_SCREEN_NAME.REVIEW_BOOKING, context });
    } else {
      logClickEvent(EVENTS.PAY_CLICK, { screen: screenName, context });
    }

    if (dealCart?.skipPayment) cart.createOrderForReservation();
    else cart.checkForPaymentLink();
  }

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <FvStatusBar
        barStyle={STATUS_BAR_STYLE.DARK_CONTENT}
        backgroundColor={SEE_THROUGH.includes(dealCategory) ? 'transparent' : COLORS.light.background_Primary}
      />
      {dealCart.isDealCartReviewHeader ? (
        <DealCartReviewHeader title={restaurant?.restaurant_name} subTitle={restaurant?.restaurant_city} />
      ) : (
        <AppBar title={texts.review_booking_detail} />
      )}
      <SmartList
        dataList={widgets}
        dependencies={[dealCart, restaurant]}
        scrollThresholdTrigger={30}
        ListFooterComponent={<View style={{ height: 100 + bottom }} />}
        renderItem={({ item }) => (
          <DealCartWidget
            widgetCard={item}
            restaurantID={restaurantId}
            cartRestaurant={restaurant}
            dealId={itemId}
            dealCategory={dealCategory}
            totalBillAmount={currencyFormat(billedAmount) ?? ''}
            isApplyCouponAnimated={dealCart.isApplyCouponAnimated}
            goToApplyCouponScreen={cart.goToApplyCouponScreen}
            removeCoupon={cart.removeCoupon}
          />
        )}
      />
      {!!widgets && (
        <PayBillCta
          text={dealCart.proceedBtnText}
          proceedNoteText={dealCart.proceedNoteText}
          customVariant="positive"
          onPress={pay}
        />
      )}
      {isCelebrating && <Celebration onEnd={() => setIsCelebrating(false)} style={styles.celebration} />}
      <CouponNews
        screenName={screenName}
        event={EVENTS.COUPON_SAVINGS_POPUP}
        couponData={discount?.coupon}
        discounts={discount?.discounts}
        invalidCoupon={invalidCoupon}
        toldCoupon={cart.toldCoupon}
      />
      {popup && (
        <LoadingPopup
          isVisible
          title={popup.title}
          errorText={popup.errorText}
          iconUrl={popup.iconUrl}
          iconStyle={styles.icon}
          cta={popup.cta}
          onCtaPress={editBooking}
        />
      )}
      {cart.refetchInProgress && <PageSpinner />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.light.background_Secondary },
  celebration: { bottom: undefined, height: 250 },
  icon: { width: POPUP_ICON, height: POPUP_ICON },
});
