import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { createNavigator } from '@storefront/navigation/createNavigator';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { useMemo } from 'react';
import { AddNewAddressMap } from './components/add-new/AddNewAddressMap';
import { stepHeader } from './components/add-new/AddressStep';
import { PickupAddressForm } from './components/add-new/PickupAddressForm';
import { SearchAddress } from './components/add-new/SearchAddress';
import { ADD_ADDRESS_COPIES } from './copies';
import { AddressContextProvider, MapEndpointContextProvider } from './location';

const Stack = createNavigator<AddressRoutes>();

/** Adds a delivery address in three steps, then returns to the screen that opened it. */
export function AddNewAddressScreen() {
  const headerShown = useScreenSize() !== ScreenSize.Large;
  const options = useMemo(() => ({ headerShown }), [headerShown]);
  return (
    <AddressContextProvider>
      <MapEndpointContextProvider>
        <Stack.Navigator screenOptions={useScreenOptions(options)} initialRouteName="SearchLocation">
          <Stack.Screen
            name="SearchLocation"
            getComponent={() => SearchAddress}
            options={stepHeader(ADD_ADDRESS_COPIES.ADD, 1)}
          />
          <Stack.Screen
            name="Map"
            getComponent={() => AddNewAddressMap}
            options={stepHeader(ADD_ADDRESS_COPIES.ADD, 2)}
          />
          <Stack.Screen
            name="AddressForm"
            getComponent={() => PickupAddressForm}
            options={stepHeader(ADD_ADDRESS_COPIES.DETAILS, 3)}
          />
        </Stack.Navigator>
      </MapEndpointContextProvider>
    </AddressContextProvider>
  );
}
