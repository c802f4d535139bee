import { Bill } from '@storefront/features/cart/bill/Bill';
import { CouponCard } from '@storefront/features/cart/coupons/CouponCard';
import { CART_V2_ERRORS_STATUS } from '@storefront/features/cart/data/cartStatus';
import { getCancellationPolicies } from '@storefront/features/cart/data/getCancellationPolicies';
import { useCartStatus, useCartViewData } from '@storefront/features/cart/data/useCartView';
import { CancellationPolicy } from '@storefront/features/cart/screen/CancellationPolicy';
import { CartAlert } from '@storefront/features/cart/screen/CartAlert';
import { CartInstructions } from '@storefront/features/cart/screen/CartInstructions';
import { CartItemList } from '@storefront/features/cart/screen/CartItemList';
import { ChangedItems } from '@storefront/features/cart/screen/ChangedItems';
import type { ComponentProps } from 'react';
import { EditUserDetails } from './EditUserDetails';
import type { useCartActions } from './useCartActions';

type Props = Pick<ComponentProps<typeof Bill>, 'getBillComponentLayout'> & {
  storeId: string;
  cartSyncing: boolean;
  name: string;
  email: string;
  onEditDetails: () => void;
  actions: ReturnType<typeof useCartActions>;
};

/** The content of a phone's cart: its products, the recipient and the bill. */
export function CartContent({
  storeId,
  cartSyncing,
  name,
  email,
  onEditDetails,
  actions,
  getBillComponentLayout,
}: Props) {
  const cart = useCartViewData(storeId);
  const cartStatus = useCartStatus(storeId);
  const alert = <CartAlert {...{ cartStatus, storeId }} checkIsChatBlocked={actions.checkIsChatBlocked} />;

  return (
    <>
      <ChangedItems changedItems={actions.changedItems} removeChangedItems={actions.removeChangedItems} />
      <CartItemList />
      {cartStatus === 'STORE_BLOCKED' ? (
        alert
      ) : (
        <>
          {CART_V2_ERRORS_STATUS.includes(cartStatus) ? alert : <CartInstructions />}
          <EditUserDetails name={name} email={email} cartId={cart?.id} onEdit={onEditDetails} />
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
          <Bill storeId={storeId} getBillComponentLayout={getBillComponentLayout} />
          <CancellationPolicy policy={getCancellationPolicies(cart?.cartType)} />
        </>
      )}
    </>
  );
}
