import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { isPhysicalCart } from '@storefront/features/cart/data/deliveryOf';
import { useCartUpdateGuestDetails } from '@storefront/features/cart/data/useCartUpdateDetails';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { isValidMobileNumber, isValidPincode } from '@storefront/ui-kit/format/numbers';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import type { ComponentType, ReactNode } from 'react';
import { ARD_EVENTS_NAMES } from '../data/events';
import { useCreateAndConfirmFreeOrder } from '../data/useCreateAndConfirmFreeOrder';
import { useOpenPayment } from '../logic/useOpenPayment';
import { ContactDetails } from './guest-form/ContactDetails';
import { DeliveryDetails } from './guest-form/DeliveryDetails';
import { DeliveryFormFooter } from './guest-form/DeliveryFormFooter';
import { readGuestAddress } from './guest-form/guestAddressStorage';
import { ERROR_HINTS, useGuestDetailsForm } from './guest-form/useGuestDetailsForm';

type Props = {
  /** Arranges the form's fields and the button below them. */
  Wrapper?: ComponentType<{ content: ReactNode; footer: ReactNode }>;
  canCollapse?: boolean;
};

/** The order form for a shopper without an account: the delivery address and the contact details. */
export function GuestCheckoutDeliveryForm({ Wrapper = Plain, canCollapse }: Props) {
  const openPayment = useOpenPayment();
  const { storeId } = useStoreInfo();
  const cart = useCartViewData(storeId);
  const isPhysical = isPhysicalCart(cart);
  const billAmount = cart?.bill?.finalBillTotal ?? ZERO_PRICE;
  const isFree = billAmount === ZERO_PRICE;
  const isRead = useIsRead(isFree);
  const { createConfirmFreeOrder, loading } = useCreateAndConfirmFreeOrder();
  const form = useGuestDetailsForm({
    onAccepted: details => (isFree ? createConfirmFreeOrder(details) : openPayment(cart?.id)),
  });
  const { details, setErrors } = form;
  const event = {
    category: isFree ? ARD_EVENTS_NAMES.GUEST_PROCEED_FREE : ARD_EVENTS_NAMES.GUEST_PROCEED,
    label: cart?.id ?? '-',
    context: { cartId: cart?.id, cartType: cart && (cart.cartType ?? undefined), billAmount },
  };

  const [, updateGuestDetails] = useCartUpdateGuestDetails(storeId);
  useOnMount(() => {
    Analytics.impressionEvent(event);
    const kept = !details.lat && readGuestAddress();
    // A failure is ignored, as the form sends the same details later.
    if (kept) updateGuestDetails(kept).catch(() => {});
  });

  function findFault() {
    if (isPhysical && !isValidPincode(details.pincode)) return { pincode: ERROR_HINTS.PINCODE_HINT };
    if (!isValidEmail(details.emailAddress)) return { emailAddress: ERROR_HINTS.EMAIL_HINT };
    if (!isValidMobileNumber(details.phoneNumber)) return { phoneNumber: ERROR_HINTS.PHONE_HINT };
  }
  const submit = () => {
    if (isFree && !isRead()) return;
    Analytics.clickEvent(event);
    const fault = findFault();
    if (fault) setErrors(known => ({ ...known, ...fault }));
    else form.submit();
  };

  const { landmark: _landmark, ...needed } = details;
  const { fullName, emailAddress, phoneNumber } = details;
  const isDetailsFilled = isPhysical
    ? Object.values(needed).every(value => value !== '')
    : Boolean(fullName && emailAddress && phoneNumber);

  return (
    <Wrapper
      content={
        <>
          {isPhysical && <DeliveryDetails form={form} canCollapse={canCollapse} />}
          <ContactDetails form={form} canCollapse={canCollapse} />
        </>
      }
      footer={
        <DeliveryFormFooter
          onSubmit={submit}
          loading={form.loading || loading}
          isDetailsFilled={isDetailsFilled}
          isPhysicalCart={isPhysical}
        />
      }
    />
  );
}

const Plain = ({ content, footer }: { content: ReactNode; footer: ReactNode }) => (
  <>
    {content}
    {footer}
  </>
);
