import { useIsRead } from '@platform/useIsRead';
import { Portal } from '@storefront/design/Portal';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { AddressList } from '@storefront/features/address/AddressList';
import { AppointmentErrorSnackbar } from '@storefront/features/cart/bill/AppointmentErrorSnackbar';
import { Bill } from '@storefront/features/cart/bill/Bill';
import {
  COUPON_ERROR_SNACKBAR_CONSTANTS,
  CouponErrorSnackbar,
} from '@storefront/features/cart/bill/CouponErrorSnackbar';
import { Payment } from '@storefront/features/cart/bill/Payment';
import { CouponCard } from '@storefront/features/cart/coupons/CouponCard';
import { CART_V2_ERRORS_STATUS, getCartErrorStatus } from '@storefront/features/cart/data/cartStatus';
import { isPhysicalCart } from '@storefront/features/cart/data/deliveryOf';
import { getCancellationPolicies } from '@storefront/features/cart/data/getCancellationPolicies';
import { useCartStatus, useCartViewData } from '@storefront/features/cart/data/useCartView';
import { PreCheckoutAddEmailDialog } from '@storefront/features/cart/dialogs/PreCheckoutAddEmailDialog';
import { PreCheckoutDialog } from '@storefront/features/cart/dialogs/PreCheckoutDialog';
import { CancellationPolicy } from '@storefront/features/cart/screen/CancellationPolicy';
import { CartAlert } from '@storefront/features/cart/screen/CartAlert';
import { CartError } from '@storefront/features/cart/screen/CartError';
import { CartInstructions } from '@storefront/features/cart/screen/CartInstructions';
import { CartItemList } from '@storefront/features/cart/screen/CartItemList';
import { ChangedItems } from '@storefront/features/cart/screen/ChangedItems';
import { StoreDeleteErrorSnackbarProvider } from '@storefront/features/store/StoreDeleteErrorSnackbarProvider';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { OverlayLoader } from '@storefront/ui-kit/widgets/OverlayLoader';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCartActions } from './components/cart/useCartActions';
import { useDeliveryAddress } from './components/cart/useDeliveryAddress';
import { GuestCheckoutDesktop } from './components/GuestCheckoutDesktop';
import { COPIES } from './copies';
import { useCouponInvalidHandler } from './data/useCouponInvalidHandler';
import { useCreateAndConfirmFreeOrder } from './data/useCreateAndConfirmFreeOrder';
import type { CartLayoutProps } from './SmallScreenLayout';
import { useInvalidAppointmentHandler } from './useInvalidAppointmentHandler';
import { useIsEmailToBeAdded } from './useIsEmailToBeAdded';

/**
 * A store's cart on a large screen: the products and the steps to the order on the left, the bill on the
 * right.
 */
export function LargeScreenLayout({
  storeId,
  cartSyncing,
  errorMessage,
  canShowPreCheckoutDialog,
}: CartLayoutProps) {
  const { width } = useWindowDimensions();
  const cart = useCartViewData(storeId);
  const cartStatus = useCartStatus(storeId);
  const isEmailToBeAdded = useIsEmailToBeAdded(cart);
  const actions = useCartActions(storeId);
  const couponError = useCouponInvalidHandler({ checkoutErrorMsg: errorMessage, cart });
  const appointmentError = useInvalidAppointmentHandler({ cart });
  const { createConfirmFreeOrder, loading } = useCreateAndConfirmFreeOrder();
  const { address, selectAddress } = useDeliveryAddress(storeId, false);
  const [dialog, setDialog] = useState<'CONSENT' | 'EMAIL' | null>(null);

  const isPhysical = isPhysicalCart(cart);
  const isFree = (cart?.bill?.finalBillTotal ?? ZERO_PRICE) === ZERO_PRICE;
  const errorStatus = getCartErrorStatus(cart?.cartItems, cartStatus);
  const hasSlotOrFormError = CART_V2_ERRORS_STATUS.includes(cartStatus);
  const isOutOfReach =
    cartStatus === 'SELECTED_ADDRESS_UNSERVICEABLE' || address?.serviceabilityType === 'UNSERVICEABLE';
  const centred = { marginLeft: (width - COUPON_ERROR_SNACKBAR_CONSTANTS.MAX_SNACKBAR_WIDTH) / 2 };

  const isRead = useIsRead(`${cartStatus} ${isFree} ${dialog}`);
  const order = () => (isFree ? createConfirmFreeOrder() : actions.openPayment());
  const proceed = () => {
    if (isFree && !isRead()) return;
    if (isEmailToBeAdded) setDialog('EMAIL');
    else if (canShowPreCheckoutDialog && isPhysical && !isFree) setDialog('CONSENT');
    else order();
  };
  const onDialogContinue = () => {
    if (isFree && !isRead()) return;
    setDialog(null);
    order();
  };
  const alert = <CartAlert {...{ cartStatus, storeId }} checkIsChatBlocked={actions.checkIsChatBlocked} />;

  return (
    <>
      <ChangedItems changedItems={actions.changedItems} removeChangedItems={actions.removeChangedItems} />
      {cartStatus === 'STORE_BLOCKED' ? (
        <View style={styles.column}>
          <CartItemList />
          {alert}
        </View>
      ) : (
        <View style={styles.columns}>
          <View style={[styles.column, styles.wide]}>
            <CartItemList />
            {hasSlotOrFormError ? alert : <CartInstructions />}
            {errorStatus === 'GUEST_CART' && isPlatform('web') && <GuestCheckoutDesktop />}
            {errorStatus && !(errorStatus === 'GUEST_CART' && isPlatform('web')) && (
              <CartError storeId={storeId} />
            )}
            {!errorStatus && isPhysical && (
              <AddressList storeId={storeId} addressSelected={address} setAddressSelected={selectAddress} />
            )}
            {(!isPhysical || (address && !isOutOfReach)) && (
              <Payment
                {...{ cartStatus, storeId, loading }}
                ctaText={isFree ? COPIES.BUY_FOR_FREE : COPIES.PROCEED_TO_PAYMENT}
                disabled={!cart?.bill?.items?.length || hasSlotOrFormError}
                onClickProceed={proceed}
              />
            )}
          </View>
          <View style={[styles.column, styles.narrow]}>
            <Bill storeId={storeId} />
            {cart?.couponsAvailable && (
              <CouponCard
                {...{ storeId, cartSyncing }}
                {...actions.coupons}
                cartId={cart.id}
                couponsAvailable={cart.couponsAvailable}
                bestCoupon={cart.bestCoupon}
                appliedCoupon={cart.appliedCoupon}
              />
            )}
            <CancellationPolicy policy={getCancellationPolicies(cart?.cartType)} />
          </View>
        </View>
      )}
      {canShowPreCheckoutDialog && (
        <PreCheckoutDialog
          showDialog={dialog === 'CONSENT'}
          closeDialog={() => setDialog(null)}
          onPressContinue={onDialogContinue}
          cartId={cart?.id ?? ''}
          cartType={cart?.cartType}
        />
      )}
      <PreCheckoutAddEmailDialog
        canShowDialog={dialog === 'EMAIL'}
        onCloseDialog={() => setDialog(null)}
        onPressContinue={onDialogContinue}
      />
      <StoreDeleteErrorSnackbarProvider addBottomMargin />
      <OverlayLoader visible={cartSyncing || loading} />
      <Portal>
        <CouponErrorSnackbar {...couponError} extraStyle={centred} />
        <AppointmentErrorSnackbar {...appointmentError} ctaText="Choose" cart={cart} extraStyle={centred} />
      </Portal>
    </>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: SpacingValue['space-medium'] },
  column: { gap: SpacingValue['space-medium'] },
  wide: { flex: 2 },
  narrow: { flex: 1 },
});
