import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ANALYTICS_COPIES } from '../../events';
import { DorivMapView } from '../../location';
import { AddressStep } from './AddressStep';
import { useStepStoreId } from './useStepStoreId';

type Props = NativeStackScreenProps<AddressRoutes, 'Map'>;

const GPS = { category: ANALYTICS_COPIES.GPS };
const PROCEED = { category: ANALYTICS_COPIES.SELECT_AND_PROCEED };

export const MAP_PROVIDER = isPlatform('android') ? 'google' : 'default';

/** Step 2: the exact location, on a map. */
export function AddNewAddressMap({ navigation, route }: Props) {
  const storeId = useStepStoreId(route.params);
  const [showToast] = useToast();
  return (
    <AddressStep>
      <DorivMapView
        calloutMarkerId="doriv/map_delivery_marker"
        provider={MAP_PROVIDER}
        onPressCTA={() => navigation.navigate('AddressForm', { storeId })}
        onMount={() => {
          Analytics.impressionEvent(GPS);
          Analytics.impressionEvent(PROCEED);
        }}
        onMountMapAddressPill={() => Analytics.clickEvent(GPS)}
        forwardNavigationAnalytics={() => Analytics.clickEvent(PROCEED)}
        onError={showToast}
      />
    </AddressStep>
  );
}
