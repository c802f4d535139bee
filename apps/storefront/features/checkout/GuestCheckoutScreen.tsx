import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCartView } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { RootRoutes, StoreRoutes } from '@storefront/navigation/routes';
import { useIsomorphicEffect } from '@storefront/ui-kit/hooks/useIsomorphicEffect';
import { useEffect, useState } from 'react';
import { DeliveryInfoScreen } from './components/guest-checkout/DeliveryInfoScreen';
import { GuestCheckoutLoadingScreen } from './components/guest-checkout/GuestCheckoutLoadingScreen';

type Props = NativeStackScreenProps<RootRoutes & StoreRoutes, 'GuestCheckout'>;

const SPLASH_MS = 1000;

/** The checkout for shoppers who aren't signed in. */
export function GuestCheckoutScreen(props: Props) {
  const { navigation } = props;
  const isInStore = useStoreInfo(false) !== null;

  // A link can open the screen outside of any store, where there is nothing to check out.
  useEffect(() => {
    if (!isInStore) navigation.reset({ index: 0, routes: [{ name: 'DorivHome' }] });
  }, [isInStore, navigation]);

  return isInStore ? <GuestCheckout {...props} /> : null;
}

function GuestCheckout({ navigation, route }: Props) {
  const { storeId, name } = useStoreInfo();
  const cart = useCartView(storeId);
  // Read once, as the cart's status changes during the checkout and must not close it.
  const [isGuestCart] = useState(cart?.cartStatus === 'GUEST_CART');
  const [step, setStep] = useState(route.params?.initialScreen ?? 'LOADING');
  const isLoading = step === 'LOADING';

  useIsomorphicEffect(
    () => navigation.setOptions({ title: name, headerShown: isGuestCart && !isLoading }),
    [navigation, name, isGuestCart, isLoading],
  );

  useEffect(() => {
    if (!isGuestCart) return navigation.navigate('Home', { screen: 'Cart' });
    if (!isLoading) return;
    const timer = setTimeout(setStep, SPLASH_MS, 'DELIVERY_INFO');
    return () => clearTimeout(timer);
  }, [isGuestCart, isLoading, navigation]);

  if (!isGuestCart) return null;
  return isLoading ? <GuestCheckoutLoadingScreen /> : <DeliveryInfoScreen />;
}
