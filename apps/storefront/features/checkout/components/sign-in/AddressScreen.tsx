import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { ANALYTIC_CONSTANTS } from '@storefront/features/account/events';
import { CredentialContext } from '@storefront/features/account/login-sheet/CredentialContext';
import { COPIES } from '@storefront/features/account/login-sheet/copies';
import type { StepProps } from '@storefront/features/account/login-sheet/stepProps';
import { AddressSmallScreen } from '@storefront/features/address/AddressSmallScreen';
import { useAddressListData } from '@storefront/features/address/data/useAddressListData';
import { useCartView } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { use, useState } from 'react';
import { useAddressBottomSheetMeta } from '../../logic/useAddressBottomSheetMeta';
import { useDeliveryAddress } from '../cart/useDeliveryAddress';
import { CartAddressBottomSheet } from '../sheets/CartAddressBottomSheet';

/** "Address": a shopper with an account chooses the delivery address. */
export function AddressScreen({ onClose, analyticsContext }: StepProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { isRegistered, setScreen } = use(CredentialContext);
  const { storeId } = useStoreInfo();
  const view = useCartView(storeId);
  const cart = view?.cartViewData;
  const { address, addressListLength, selectAddress } = useDeliveryAddress(storeId, false);
  const addresses = useAddressListData(storeId, false);
  const [isListOpen, setListOpen] = useState(false);
  const state = useAddressBottomSheetMeta({
    isPhysical: cart?.cartType === 'PHYSICAL',
    addressListLength,
    userSelectedAddress: address,
  });

  useOnMount(() =>
    Analytics.impressionEvent({
      category: ANALYTIC_CONSTANTS.ENTER_OTP_HALF_CARD,
      context: analyticsContext,
    }),
  );

  const changeAddress = () => (isRegistered ? setListOpen(true) : setScreen('GuestAdressForm'));
  const addAddress = () => {
    onClose();
    navigation.navigate('Address', { screen: 'SearchLocation', params: { storeId } });
  };
  const proceed = () => {
    if (!isRegistered) setScreen('GuestAdressForm');
    else if (address) onClose();
    else if (!addressListLength) addAddress();
    else setListOpen(true);
  };

  return (
    <Display lt={ScreenSize.Medium}>
      <CartAddressBottomSheet
        storeId={storeId}
        cartId={cart?.id}
        title={state?.TITLE ?? ''}
        description={state?.DESCRIPTION ?? ''}
        ctaText={address ? COPIES.PROCEED : (state?.CTA_TEXT ?? '')}
        onPressCta={proceed}
        onChangeLocation={changeAddress}
        showErrorMessage={state?.SHOW_ERROR_MESSAGE}
        hideCheveronIcon={state?.HIDE_CHEVRON_ICON}
        addressIcon={state?.ADDRESS_ICON}
        addressListLength={addressListLength}
        isPaymentDown={view?.payments.active !== true}
        paymentDowntimeMessage={view?.payments.message}
        showDetailedBill={() => {}}
        show
      />
      {isListOpen && (
        <AddressSmallScreen
          open
          setOpen={setListOpen}
          addresses={addresses}
          setShowAddressSelected={selectAddress}
          navigation={navigation}
          disableNavigation
          handleOnAddNewAddressPress={addAddress}
        />
      )}
    </Display>
  );
}
