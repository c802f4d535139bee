import { useOnMount } from '@platform/useOnMount';
import { useHeaderHeight } from '@react-navigation/elements';
import { StackActions } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useUpdateCartAddress } from '@storefront/features/cart/data/useLocalCart';
import type { AddressRoutes } from '@storefront/navigation/routes';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { KeyboardAwareView } from '@storefront/ui-kit/layout/KeyboardAwareView';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { use } from 'react';
import { Keyboard } from 'react-native';
import { selectedAddressOf } from '../../data/selectedAddressOf';
import { createAddressApi, type SavedAddress } from '../../data/UserAddresses';
import { ANALYTICS_COPIES } from '../../events';
import { AddressForm } from '../../location';
import { MAP_PROVIDER } from './AddNewAddressMap';
import { AddressStep } from './AddressStep';
import { useStepStoreId } from './useStepStoreId';

type Props = NativeStackScreenProps<AddressRoutes, 'AddressForm'>;

const SAVE = { category: ANALYTICS_COPIES.SAVE_ADDRESS };

/**
 * Step 3: the details that no map knows. Once saved, the address becomes the app's and the cart's, and all
 * steps close.
 */
export function PickupAddressForm({ navigation, route }: Props) {
  const storeId = useStepStoreId(route.params);
  const selected = use(SelectedAddressInfoContext);
  const [showToast] = useToast();
  const headerHeight = useHeaderHeight();
  const updateCartAddress = useUpdateCartAddress(storeId ?? '');
  useOnMount(() => Analytics.impressionEvent(SAVE));

  const finish = (created?: SavedAddress) => {
    if (created) {
      selected?.updateSelectedAddressInfo(current => ({ ...current, ...selectedAddressOf(created) }));
    }
    Keyboard.dismiss();
    // Closes these steps only, as a link may have opened another page on top of them.
    const opener = navigation.getParent();
    opener?.dispatch({ ...StackActions.pop(), target: opener.getState().key });
  };

  return (
    <AddressStep>
      <KeyboardAwareView keyboardVerticalOffset={headerHeight}>
        <AddressForm
          provider={MAP_PROVIDER}
          LoaderComponent={ThreeDotsLoader}
          createConsumerAddressApi={createAddressApi}
          refreshCart={storeId ? id => updateCartAddress(String(id)) : undefined}
          onPressCTA={finish}
          onMountMapAddressPill={() => Analytics.clickEvent({ category: ANALYTICS_COPIES.LOCATE_ME })}
          saveOrUpdateAnalyticsEvent={() => Analytics.clickEvent(SAVE)}
          onErrorMap={showToast}
          toast={showToast}
          logger={Logger.recordError}
        />
      </KeyboardAwareView>
    </AddressStep>
  );
}
