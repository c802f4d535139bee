import { useIsShown } from '@platform/useIsShown';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCouponInvalidHandler } from '@storefront/features/checkout/data/useCouponInvalidHandler';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { COUPON_ERROR_SNACKBAR_CONSTANTS, CouponErrorSnackbar } from '../bill/CouponErrorSnackbar';
import { useApplyCouponIfAlreadyInvalid } from '../data/useApplyCouponIfAlreadyInvalid';
import { useCartViewData } from '../data/useCartView';
import { useCelebrationModal } from '../data/useCelebrationModal';
import { useLocalCart, useUpdateCartAppliedCoupon } from '../data/useLocalCart';
import { CART_SCREEN_EVENTS } from '../events';
import { CouponInput } from './CouponInput';
import { ModalHeader } from './CouponScreenHeader';
import { type ApplyCoupon, CouponListPlaceholder, CouponsList } from './CouponsList';
import { useLoadCoupons } from './useLoadCoupons';

/** The coupons for the cart, and a field for any other code. The server alone decides which one counts. */
export function AllCoupons({ closeModal }: { closeModal: () => void }) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const isShown = useIsShown();
  const { storeId } = useStoreInfo();
  const { id: cartId = '', appliedCoupon } = useCartViewData(storeId) ?? {};
  const { loading, coupons } = useLoadCoupons(
    storeId,
    useLocalCart(storeId, cart => cart.addressId),
  );
  const [code, setCode] = useState('');
  const putOnCart = useUpdateCartAppliedCoupon(storeId);
  const { handleCartUpdate } = useApplyCouponIfAlreadyInvalid(storeId);
  const { activateOrDeactivateCelebrationModal: celebrate } = useCelebrationModal(storeId);
  const { triggerError, ...snackbar } = useCouponInvalidHandler();
  const [showToast] = useToast();

  const [apply, isApplying] = useRun(async (...[chosen, category, position]: Parameters<ApplyCoupon>) => {
    Keyboard.dismiss();
    snackbar.dismissSnackbar();
    Analytics.clickEvent({ category, label: cartId, context: chosen, value: position });
    if (chosen !== appliedCoupon?.code) putOnCart(chosen);
    const view = await handleCartUpdate();
    // Without an answer it isn't known whether the coupon was accepted.
    if (!view) return;
    const verdict = view.cartViewData?.appliedCoupon;
    if (!isShown()) {
      if (!verdict?.applied)
        showToast(verdict?.message?.trim() || COUPON_ERROR_SNACKBAR_CONSTANTS.ERROR_FALLBACK_MSSG);
      return;
    }
    celebrate(!!verdict?.applied);
    if (verdict?.applied) return closeModal();
    Analytics.impressionEvent({
      category: CART_SCREEN_EVENTS.REFUSED_COUPON,
      label: `cartId: ${cartId}`,
      context: `couponCode: ${verdict?.code ?? chosen}`,
    });
    triggerError(verdict?.message);
  });

  return (
    <View
      style={[styles.page, isLarge && styles.large, { backgroundColor: value['color-background-secondary'] }]}
    >
      {isLarge && <ModalHeader closeModal={closeModal} />}
      <View style={[styles.entry, isLarge && styles.largeEntry]}>
        <CouponInput
          cartId={cartId}
          code={code}
          onChangeCode={setCode}
          onApplyCoupon={typed => apply(typed, CART_SCREEN_EVENTS.ENTERED_COUPON)}
          loading={loading}
        />
      </View>
      {loading ? (
        <CouponListPlaceholder />
      ) : (
        <CouponsList coupons={coupons} cartId={cartId} onApply={apply} />
      )}
      {isApplying && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" aria-label="Loading" />
        </View>
      )}
      <CouponErrorSnackbar {...snackbar} isLgScreenModal />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  large: { borderRadius: 24 },
  entry: { padding: SpacingValue['space-medium'], paddingBottom: 0 },
  largeEntry: { paddingHorizontal: SpacingValue['space-large'] },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
