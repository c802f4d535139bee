import { useOnMount } from '@platform/useOnMount';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { useAddressContext } from '../../location';

/** Sends a later step back to the search when no place is chosen, as after a link to that step. */
export function useNeedsPlace(navigation: NativeStackNavigationProp<AddressRoutes>) {
  const { state } = useAddressContext();
  useOnMount(() => {
    if (!state.lat) navigation.popTo('SearchLocation');
  });
}
