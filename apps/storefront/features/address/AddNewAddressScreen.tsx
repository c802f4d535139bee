import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { createNavigator } from '@storefront/navigation/createNavigator';
import { LaterStep } from '@storefront/navigation/LaterStep';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { useScreenOptions } from '@storefront/navigation/useScreenOptions';
import { type ReactElement, useMemo } from 'react';
import { AddNewAddressMap } from './components/add-new/AddNewAddressMap';
import { stepHeader } from './components/add-new/AddressStep';
import { PickupAddressForm } from './components/add-new/PickupAddressForm';
import { SearchAddress } from './components/add-new/SearchAddress';
import { ADD_ADDRESS_COPIES } from './copies';
import { AddressContextProvider, MapEndpointContextProvider, useAddressContext } from './location';

const Stack = createNavigator<AddressRoutes>();

/** Adds a delivery address in three steps, then returns to the screen that opened it. */
export function AddNewAddressScreen() {
  const headerShown = useScreenSize() !== ScreenSize.Large;
  const options = useMemo(() => ({ headerShown }), [headerShown]);
  return (
    <AddressContextProvider>
      <MapEndpointContextProvider>
        <Stack.Navigator
          screenOptions={useScreenOptions(options)}
          screenLayout={withPlace}
          initialRouteName="SearchLocation"
        >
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

type Step = Pick<NativeStackScreenProps<AddressRoutes>, 'route'> & { children: ReactElement };

const withPlace = (step: Step) => <WithPlace {...step} />;

function WithPlace({ route, children }: Step) {
  const { state } = useAddressContext();
  return (
    <LaterStep first="SearchLocation" canShow={route.name === 'SearchLocation' || Boolean(state.lat)}>
      {children}
    </LaterStep>
  );
}
