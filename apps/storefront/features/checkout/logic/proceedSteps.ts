import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import type { CartViewData } from '@storefront/features/cart/data/CartView';
import { isPhysicalCart } from '@storefront/features/cart/data/deliveryOf';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { ARD_EVENTS_NAMES, CHECKOUT_EVENTS } from '../data/events';

type Checkout = {
  cart: CartViewData | null;
  /** Whether the recipient's name and e-mail are known. */
  isDetailsComplete: boolean;
  address: SavedAddress | null;
  /** Whether the address is complete, or there is none; undefined until it has been checked. */
  isValidAddress?: boolean;
  addressListLength: number;
  isEmailToBeAdded: boolean;
  /** Whether the shopper is told that the seller gets the details. */
  canShowPreCheckoutDialog: boolean;
};

type Actions = {
  openLoginFlow: (initialScreen?: 'UserDetails') => void;
  openAddressList: () => void;
  openEmailDialog: () => void;
  setConsentDialogOpen: (isOpen: boolean) => void;
  removeChangedItems: () => void;
  createFreeOrder: () => void;
  openPayment: () => void;
};

/** The steps before an order, for each way on from a phone's cart. */
export function proceedSteps(checkout: Checkout, actions: Actions) {
  const { cart, isDetailsComplete, address, isValidAddress, addressListLength } = checkout;
  const isFree = (cart?.bill?.finalBillTotal ?? ZERO_PRICE) === ZERO_PRICE;
  const asksConsent = checkout.canShowPreCheckoutDialog && isPhysicalCart(cart);
  const event = {
    category: isFree ? ARD_EVENTS_NAMES.BUY_FREE : ARD_EVENTS_NAMES.PROCEED,
    label: cart?.id,
  };
  const order = isFree ? actions.createFreeOrder : actions.openPayment;

  function recordMissingAddress() {
    const { ADD_ADDRESS, SELECT_ADDRESS, CHANGE_ADDRESS } = CHECKOUT_EVENTS;
    const category = isValidAddress ? SELECT_ADDRESS : CHANGE_ADDRESS;
    Analytics.clickEvent({
      category: addressListLength ? category : ADD_ADDRESS,
      label: cart?.id,
      context: isValidAddress && addressListLength ? 'unserviceable' : '',
    });
  }

  function proceedToPayment() {
    if (!isDetailsComplete) actions.openLoginFlow();
    else if (asksConsent && !isFree) actions.setConsentDialogOpen(true);
    else order();
  }

  return {
    proceedToPayment,

    onAddressSheetCta() {
      if (!isDetailsComplete) return actions.openLoginFlow('UserDetails');
      if (!address || address.serviceabilityType === 'UNSERVICEABLE' || !isValidAddress) {
        recordMissingAddress();
        return actions.openAddressList();
      }
      Analytics.clickEvent({ ...event, context: 'cart-bottom-sheet' });
      if (checkout.isEmailToBeAdded) actions.openEmailDialog();
      else if (asksConsent) actions.setConsentDialogOpen(true);
      else order();
    },

    onProceedSheetCta() {
      if (isDetailsComplete) {
        const { id: cartId, bill, cartType } = cart ?? {};
        Analytics.clickEvent({ ...event, context: { cartId, billAmount: bill?.billTotal, cartType } });
      }
      proceedToPayment();
    },

    onDialogContinue() {
      actions.removeChangedItems();
      actions.setConsentDialogOpen(false);
      order();
    },
  };
}
