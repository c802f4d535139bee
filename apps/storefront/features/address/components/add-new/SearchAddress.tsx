import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useState } from 'react';
import { ADD_ADDRESS_COPIES } from '../../copies';
import { ANALYTICS_COPIES } from '../../events';
import { SearchLocation } from '../../location';
import { AddressStep } from './AddressStep';
import { useStepStoreId } from './useStepStoreId';

type Props = NativeStackScreenProps<AddressRoutes, 'SearchLocation'>;

/** Step 1: the search for a place. */
export function SearchAddress({ navigation, route }: Props) {
  const storeId = useStepStoreId(route.params);
  const [showToast] = useToast();
  const isLarge = useScreenSize() === ScreenSize.Large;
  const [searched, setSearched] = useState('');
  const event = { category: ANALYTICS_COPIES.LOCATE_ME };
  return (
    <AddressStep isDimmed>
      <SearchLocation
        placeholder={ADD_ADDRESS_COPIES.SEARCH}
        initialText={searched}
        onSearch={setSearched}
        onPressCTA={() => navigation.navigate('Map', { storeId })}
        onMount={() => Analytics.impressionEvent(event)}
        onLocateMePress={() => isLarge && Analytics.clickEvent(event)}
        onError={showToast}
      />
    </AddressStep>
  );
}
