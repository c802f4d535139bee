import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { AddressList } from '@storefront/features/address/AddressList';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { use, useRef, useState } from 'react';
import { type HostInstance, Pressable, StyleSheet, View } from 'react-native';
import { DELIVERY_INFO_COPIES } from '../copies';
import { useStoreInfo } from '../data/StoreContext';
import { ShopDeliveryDetails } from '../delivery/ShopDeliveryDetails';
import { useGetDeliveryCharges } from '../deliveryTexts';
import { PincodeForm } from '../PincodeForm';
import { useStoreDelivery } from '../useStoreDelivery';
import { DeliveryInfoDetails } from './DeliveryInfoDetails';
import { ALTERNATE_FRONT_EVENTS } from './events';
import { ShopOnlineStatus } from './ShopOnlineStatus';

type Props = {
  /** Called with the block's place on the screen. */
  setDeliveryInfoOffset?: (offset: number) => void;
};

/** The shopper's delivery address, with the store's delivery terms for it; a press changes the address. */
export function DeliveryInfoActions({ setDeliveryInfoOffset }: Props) {
  const { storeId, settings, deliveryInfoViewEnabled } = useStoreInfo();
  const signedIn = useSignedIn();
  const selected = use(SelectedAddressInfoContext);
  const { postalCode, addressLabel } = selected?.selectedAddressInfo ?? {};
  const { deliveryInfo, isWaiting, askFor, chooseAddress } = useStoreDelivery();
  const [canOpen, setCanOpen] = useState(false);
  const [typedPincode, setTypedPincode] = useState<string>();
  const hasPincode = Boolean(postalCode || typedPincode);
  const charge = useGetDeliveryCharges(hasPincode, deliveryInfo);
  const block = useRef<HostInstance>(null);
  const color = settings.brandColor ?? 'color-primary';

  const open = () => {
    const { min, max, unit } = deliveryInfo?.deliveryEta ?? {};
    Analytics.clickEvent({
      category: ALTERNATE_FRONT_EVENTS.CLICK_ADDRESS,
      context: {
        address_label: addressLabel,
        pincode: postalCode,
        del_eta: max ? `${min}-${max} ${unit}` : null,
        del_charge_msg: charge?.text,
        store_id: storeId,
        del_time: deliveryInfo?.deliveryEta ? 1 : 0,
      },
    });
    setCanOpen(true);
  };
  const choosePincode = (pincode: string) => {
    setTypedPincode(pincode);
    askFor(pincode);
    setCanOpen(false);
  };

  const place = addressLabel ? `${addressLabel} - ${postalCode}` : String(postalCode);
  return (
    <View>
      {deliveryInfoViewEnabled ? (
        <View
          ref={block}
          collapsable={false}
          onLayout={() => block.current?.measureInWindow((_x, y) => setDeliveryInfoOffset?.(y || 0))}
        >
          <Pressable accessibilityRole="button" onPress={open} style={styles.block}>
            <View style={styles.row}>
              <SvgIcon icon="LocationPinOutlineFilled" width={16} height={16} color={color} />
              <Text category="b2" weight="bold" color="color-basic-75" style={styles.label}>
                {postalCode ? place : DELIVERY_INFO_COPIES.GET_DEL_INFO}
              </Text>
              <SvgIcon icon="ChevronRight" width={16} height={16} color={color} />
            </View>
            <DeliveryInfoDetails
              loading={isWaiting}
              deliveryInfo={deliveryInfo}
              dropPincodeIsAvailable={hasPincode}
            />
          </Pressable>
        </View>
      ) : (
        <ShopDeliveryDetails showTitle={false} />
      )}
      <ShopOnlineStatus />
      {canOpen &&
        (signedIn ? (
          <AddressList
            open
            storeId={storeId}
            setOpen={setCanOpen}
            setAddressSelected={address => address && chooseAddress(address)}
            shouldShowBanner={false}
            fetchAddressesFromAddressApi
            showAddressInModal
            shouldShowUnserviceable={false}
          />
        ) : (
          <PincodeForm canOpen setOpen={setCanOpen} handlePincodeSubmit={choosePincode} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flexShrink: 1 },
});
