import { useOnMount } from '@platform/useOnMount';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { useAddressContext } from '../../location';

/** For the later steps: a link can open them before any place was chosen, and that is the first one's work. */
export function useNeedsPlace(navigation: NativeStackNavigationProp<AddressRoutes>) {
  const { state } = useAddressContext();
  useOnMount(() => {
    if (!state.lat) navigation.popTo('SearchLocation');
  });
}
