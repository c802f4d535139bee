import { useRoute } from '@react-navigation/native';
import { ANONYMOUS_USER, User } from '@storefront/features/account/data/User';
import { useSuspenseUser } from '@storefront/features/account/data/useSuspenseUser';
import type { GuestDetails } from '@storefront/features/cart/data/LocalCart';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Session } from '@storefront/shell/Session';
import { useToast } from '@storefront/ui-kit/feedback/useToast';

/** The order's recipient: the shopper, or the guest whose details were given in the cart. */
export function useCheckoutDetails(storeId: string) {
  const user = useSuspenseUser();
  const signedIn = useSignedIn();
  const [showToast] = useToast();
  const guestDetails = useLocalCart(storeId, cart => cart.guestDetails);
  const userDetails = useLocalCart(storeId, cart => cart.userDetails);
  const { flow = isWhole(guestDetails) ? 'guest' : undefined } = (useRoute().params ?? {}) as {
    flow?: string;
  };
  const isGuestFlow = !signedIn && flow === 'guest';
  const isLoginFlow = signedIn || flow === 'login';

  const typed = isGuestFlow
    ? { name: guestDetails?.fullName, email: guestDetails?.emailAddress }
    : isLoginFlow
      ? userDetails
      : undefined;
  const name = typed?.name || user?.name || '';
  const email = typed?.email || user?.email || '';
  const isComplete = Boolean(name && email);
  // What couldn't be read isn't missing.
  const isUnread = signedIn && !user && !isComplete;
  const [readProfile, isReading] = useRun(async () => {
    const { id } = await fetchNow(User());
    if (id === ANONYMOUS_USER.id && !Session.getInstance().isGuest()) showToast(GENERIC_ERROR_MESSAGE);
  });
  return {
    name,
    email,
    isComplete: isComplete || isUnread,
    isGuestFlow,
    guestDetails,
    /** Comes before the order, as the recipient isn't known yet. */
    readProfile: isUnread ? readProfile : undefined,
    isReading,
  };
}

/** A guest whose details are complete, as after a return from the payment, isn't asked again. */
const isWhole = ({ fullName, emailAddress, phoneNumber, address }: GuestDetails = {}) =>
  Boolean(fullName && emailAddress && phoneNumber && address);
