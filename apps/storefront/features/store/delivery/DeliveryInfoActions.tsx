import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { AddressList } from '@storefront/features/address/AddressList';
import type { SavedAddress } from '@storefront/features/address/data/UserAddresses';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type HostInstance, Pressable, StyleSheet, View } from 'react-native';
import { DELIVERY_INFO_COPIES } from '../copies';
import { useStoreInfo } from '../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { PincodeForm } from '../PincodeForm';
import { TEST_IDS_SF } from '../testIds';
import { useStoreDelivery } from '../useStoreDelivery';
import { AddressLabelPrefix, useDeliveryHeadline } from './AddressLabelPrefix';
import { ShopDeliveryDetails } from './ShopDeliveryDetails';
import { ShopOnlineStatus } from './ShopOnlineStatus';

type Props = {
  /** Called with the line's place on the screen. */
  setDeliveryInfoOffset?: (offset: number) => void;
};

/** Whether and when the store delivers to the shopper; a press changes the address. */
export function DeliveryInfoActions({ setDeliveryInfoOffset }: Props) {
  const { storeId, address, settings, deliveryInfoViewEnabled } = useStoreInfo();
  const signedIn = useSignedIn();
  const selected = use(SelectedAddressInfoContext);
  const { deliveryInfo, isWaiting, askFor, chooseAddress } = useStoreDelivery();
  const [canOpen, setCanOpen] = useState(false);
  const block = useRef<HostInstance>(null);

  const hasError = Boolean(deliveryInfo?.error);
  const serviceabilityType = deliveryInfo?.serviceabilityType;
  const event = useLineEvent({ hasError, serviceabilityType });
  const report = useEffectEvent(() => Analytics.impressionEvent(event));
  const told = isWaiting ? '' : JSON.stringify(event.context);
  useEffect(() => {
    if (told) report();
  }, [told]);

  const open = () => {
    Analytics.clickEvent(event);
    setCanOpen(true);
  };
  const choosePincode = (pincode: string) => {
    askFor(pincode);
    setCanOpen(false);
  };
  const chooseSaved = (address: SavedAddress) => {
    Analytics.clickEvent({
      category: SF_ANALYTICS_EVENT_NAMES.SELECT_ADDRESS,
      context: { store_id: storeId },
    });
    chooseAddress(address);
  };

  const isShown = settings.online !== false && address;
  return (
    <View>
      {isShown && !deliveryInfoViewEnabled && <ShopDeliveryDetails showTitle={false} />}
      {isShown && deliveryInfoViewEnabled && (
        <View
          ref={block}
          collapsable={false}
          onLayout={() => block.current?.measureInWindow((_x, y) => setDeliveryInfoOffset?.(y || 0))}
          testID={TEST_IDS_SF.DELIVERY_INFO_VIEW}
        >
          {isWaiting ? (
            <View style={styles.texts}>
              <Shimmer height={16} style={styles.bar} />
              <Shimmer width="60%" height={16} style={styles.bar} />
            </View>
          ) : (
            <Pressable accessibilityRole="button" onPress={open} style={styles.row}>
              <SvgIcon icon="LocationPinOutlineFilled" width={16} height={16} color="color-primary" />
              <View style={[styles.texts, styles.grow]}>
                <AddressLabelPrefix hasError={hasError} serviceabilityType={serviceabilityType} />
                <View style={styles.row}>
                  <Text category="b2" weight="bold" color="color-primary" style={styles.label}>
                    {labelOf(selected?.selectedAddressInfo)}
                  </Text>
                  <SvgIcon icon="ChevronRight" width={16} height={16} color="color-primary" />
                </View>
                {hasError && (
                  <Text category="b3" color="color-critical-300">
                    {DELIVERY_INFO_COPIES.API_FETCHING_ERROR}
                  </Text>
                )}
              </View>
            </Pressable>
          )}
        </View>
      )}
      <ShopOnlineStatus />
      {canOpen &&
        (signedIn ? (
          <AddressList
            open
            storeId={storeId}
            setOpen={setCanOpen}
            setAddressSelected={address => address && chooseSaved(address)}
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

function labelOf({ postalCode, addressLabel }: { postalCode?: string | number; addressLabel?: string } = {}) {
  if (!postalCode) return DELIVERY_INFO_COPIES.GET_DEL_INFO;
  return addressLabel ? `to ${addressLabel} - ${postalCode}` : `to - ${postalCode}`;
}

function useLineEvent(answer: Parameters<typeof useDeliveryHeadline>[0]) {
  const { storeId, settings } = useStoreInfo();
  const {
    addressId,
    postalCode,
    deliveryEta,
    storeId: owner,
  } = use(SelectedAddressInfoContext)?.selectedAddressInfo ?? {};
  return {
    category: SF_ANALYTICS_EVENT_NAMES.DELIVER_INFO,
    context: {
      addressId,
      pincode: postalCode,
      deliveryText: useDeliveryHeadline(answer).text,
      isDelivering: owner === storeId ? (deliveryEta ?? null) : null,
      isTakingOrders: settings.online,
    },
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { gap: 4 },
  grow: { flex: 1 },
  label: { flexShrink: 1 },
  bar: { borderRadius: 4 },
});
