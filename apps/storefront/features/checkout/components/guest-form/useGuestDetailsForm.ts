import { HttpClientError } from '@platform/HttpClientError';
import { useIsShown } from '@platform/useIsShown';
import { isPhysicalCart } from '@storefront/features/cart/data/deliveryOf';
import type { GuestDetails } from '@storefront/features/cart/data/LocalCart';
import { useCartUpdateGuestDetails } from '@storefront/features/cart/data/useCartUpdateDetails';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { ApiError } from '@storefront/shell/api/ApiError';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { type FormErrors, useFormError } from '@storefront/ui-kit/forms/useFormError';
import { useState } from 'react';
import type { PlaceDetails } from './AutoCompleteAddress';
import { keepGuestAddress } from './guestAddressStorage';
import { getLatLngFromAddress } from './places';

export const ERROR_HINTS = {
  EMAIL_HINT: 'Please enter a valid email address',
  PHONE_HINT: 'Please enter a valid phone number',
  PINCODE_HINT: 'Please enter a valid pincode',
  ADDRESS_HINT: 'This address is not serviceable',
};

const NO_DETAILS: PlaceDetails = { city: '', state: '', pincode: '', lat: 0, lng: 0 };
const EMPTY = {
  ...NO_DETAILS,
  address: '',
  landmark: '',
  fullName: '',
  emailAddress: '',
  phoneNumber: '',
};

/** A field of the form that is typed. */
type Field = Exclude<keyof typeof EMPTY, 'lat' | 'lng'>;

type Options = {
  /** The guest's known contact details. */
  contact?: Pick<GuestDetails, 'fullName' | 'emailAddress' | 'phoneNumber'>;
  /** Reports a failure even when the form is gone. */
  tellsFailureLater?: boolean;
  /** Called once the cart has the details and can be paid. */
  onAccepted: (details: GuestDetails) => Promise<void> | void;
};

export type GuestDetailsForm = ReturnType<typeof useGuestDetailsForm>;

/** The guest's delivery form, and the step that puts its details on the cart of the open store. */
export function useGuestDetailsForm({ contact, tellsFailureLater = false, onAccepted }: Options) {
  const { storeId } = useStoreInfo();
  const { guestDetails } = useLocalCart(storeId);
  const isPhysical = isPhysicalCart(useCartViewData(storeId));
  const [, updateGuestDetails] = useCartUpdateGuestDetails(storeId);
  const [typed, setTyped] = useState({ ...EMPTY, ...guestDetails });
  const details = { ...typed, ...contact };
  /** The address to which the position belongs. */
  const [locatedAddress, setLocatedAddress] = useState(typed.address);
  const [errors, setErrors, removeError] = useFormError();
  const isShown = useIsShown();
  const [showToast] = useToast();

  /**
   * The known position is kept when the address was only extended, such as by a flat's number; another street
   * needs a new one.
   */
  async function findPosition() {
    const { lat, lng, address } = details;
    if (lat && lng && address.includes(locatedAddress)) return { lat, lng };
    return getLatLngFromAddress(address);
  }

  const [submit, loading] = useRun(async () => {
    try {
      keepGuestAddress(details);
      const { lat: _lat, lng: _lng, ...texts } = details;
      const sent = { ...texts, ...(isPhysical && (await findPosition())) };
      const view = await updateGuestDetails(sent);
      if (!isShown()) return;
      if (isPhysical && view?.cartViewData?.serviceabilityType === 'UNSERVICEABLE')
        setErrors(known => ({ ...known, address: ERROR_HINTS.ADDRESS_HINT }));
      else if (view?.cartStatus !== 'GUEST_CART') showToast(GENERIC_ERROR_MESSAGE);
      else if (!view.payments.active) showToast(view.payments.message || GENERIC_ERROR_MESSAGE);
      else await onAccepted(sent);
    } catch (error) {
      if (!tellsFailureLater && !isShown()) return;
      if (error instanceof ApiError && error.errors) setErrors(byField(error.errors));
      else showToast(textOf(error));
    }
  });

  return {
    details,
    errors,
    setErrors,
    loading,
    submit,
    isLocated: Boolean(details.lat && details.lng),
    change: (field: Field) => (text: string) => {
      setTyped(known => ({ ...known, [field]: text }));
      removeError(field);
    },
    choosePlace(address: string) {
      setTyped(known => ({ ...known, ...NO_DETAILS, address }));
      setLocatedAddress(address);
      setErrors({});
    },
    /** The details may arrive when the shopper has chosen another address, or filled in the rest. */
    completePlace(address: string, { city, state, pincode, ...position }: PlaceDetails) {
      setTyped(known =>
        known.address.includes(address)
          ? {
              ...known,
              ...position,
              city: known.city || city,
              state: known.state || state,
              pincode: known.pincode || pincode,
            }
          : known,
      );
    },
  };
}

/** The server names a field "guestUserDetails.pincode". */
const byField = (errors: Record<string, string>): FormErrors =>
  Object.fromEntries(Object.entries(errors).map(([key, text]) => [key.split('.')[1] ?? key, text]));

function textOf(error: unknown) {
  const text =
    error instanceof HttpClientError ? getErrorDescription(error) : (error as Error | null)?.message;
  return text || GENERIC_ERROR_MESSAGE;
}
