import { useRoute } from '@react-navigation/native';
import { useSuspenseUser } from '@storefront/features/account/data/useSuspenseUser';
import type { GuestDetails } from '@storefront/features/cart/data/LocalCart';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';

/** The order's recipient: the shopper, or the guest whose details were given in the cart. */
export function useCheckoutDetails(storeId: string) {
  const user = useSuspenseUser();
  const signedIn = useSignedIn();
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
  return { name, email, isComplete: Boolean(name && email), isGuestFlow, guestDetails };
}

/** A guest whose details are complete, as after a return from the payment, isn't asked again. */
const isWhole = ({ fullName, emailAddress, phoneNumber, address }: GuestDetails = {}) =>
  Boolean(fullName && emailAddress && phoneNumber && address);
