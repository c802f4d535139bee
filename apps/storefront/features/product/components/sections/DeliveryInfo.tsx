import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { AddressList } from '@storefront/features/address/AddressList';
import type { DeliveryInfo as DeliveryAnswer } from '@storefront/features/orders/data/fetchDeliveryInfo';
import { DELIVERY_INFO_COPIES } from '@storefront/features/store/copies';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useGetDeliveryCharges, useGetDeliveryInfoEta } from '@storefront/features/store/deliveryTexts';
import { PincodeForm } from '@storefront/features/store/PincodeForm';
import { useFreshAddresses } from '@storefront/features/store/useFreshAddresses';
import { useStoreDelivery } from '@storefront/features/store/useStoreDelivery';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { IconTextComponent } from './IconTextComponent';
import { Section } from './Section';

export const DELIVERY_TITLE = 'Delivery Information';
const COPIES = {
  DELIVER_TO: 'Deliver to ',
  GET_DEL_INFO: 'to Get delivery information',
  DIRECT_DELIVERED: 'Order delivered by',
  DIRECT_DELIVERY: 'Direct Delivery by ',
  ESTIMATE: 'Estimated delivery in',
};

type Props = { productId: string };

/** Whether and when the store delivers to the shopper, and the fee. */
export function DeliveryInfo({ productId }: Props) {
  const { storeId } = useStoreInfo();
  const signedIn = useSignedIn();
  const { deliveryInfo, isWaiting, askFor, chooseAddress } = useStoreDelivery();
  const [isOpen, setIsOpen] = useState(false);
  const [typedPincode, setTypedPincode] = useState('');
  useFreshAddresses();

  const choosePincode = (pincode: string) => {
    setTypedPincode(pincode);
    askFor(pincode);
    setIsOpen(false);
  };
  return (
    <>
      <Section title={DELIVERY_TITLE}>
        <View style={styles.block}>
          <AddressLabel productId={productId} onPress={() => setIsOpen(true)} />
          {isWaiting ? (
            <DeliveryInfoPlaceholder />
          ) : (
            <DeliveryInformation
              productId={productId}
              postalCode={typedPincode}
              deliveryInfo={deliveryInfo}
            />
          )}
        </View>
      </Section>
      {isOpen &&
        (signedIn ? (
          <AddressList
            open
            storeId={storeId}
            setOpen={setIsOpen}
            setAddressSelected={address => address && chooseAddress(address)}
            shouldShowBanner={false}
            fetchAddressesFromAddressApi
            showAddressInModal
            shouldShowUnserviceable={false}
          />
        ) : (
          <PincodeForm canOpen setOpen={setIsOpen} handlePincodeSubmit={choosePincode} />
        ))}
    </>
  );
}

function AddressLabel({ productId, onPress }: Props & { onPress: () => void }) {
  const { value } = useTheme();
  const { storeId, settings } = useStoreInfo();
  const { postalCode, addressLabel } = use(SelectedAddressInfoContext)?.selectedAddressInfo ?? {};
  const event = {
    category: ARD_EVENTS.DEL_INFO_ADDRESS,
    context: { store_id: storeId, product_id: productId },
  };
  const press = () => {
    Analytics.clickEvent(event);
    onPress();
  };
  return (
    <InView onChange={isInView => isInView && Analytics.impressionEvent(event)}>
      <Pressable
        accessibilityRole="button"
        onPress={press}
        style={({ pressed }) => [
          styles.address,
          { backgroundColor: value['color-basic-5'] },
          pressed && styles.pressed,
        ]}
      >
        <SvgIcon icon="Truck" width={24} height={24} color="color-basic-60" />
        <Text category="b2" numberOfLines={1} style={styles.place}>
          {postalCode ? COPIES.DELIVER_TO : null}
          <Text category="b2" weight="bold">
            {postalCode ? `${addressLabel ? `${addressLabel} - ` : ''}${postalCode}` : COPIES.GET_DEL_INFO}
          </Text>
        </Text>
        <SvgIcon icon="ChevronRight" width={20} height={20} color={settings.brandColor ?? 'color-primary'} />
      </Pressable>
    </InView>
  );
}

const DeliveryInfoPlaceholder = () => (
  <View style={styles.lines} testID="delivery-info-placeholder">
    <Shimmer width="90%" height={20} style={styles.bar} />
    <Shimmer width="80%" height={20} style={styles.bar} />
    <Shimmer width="90%" height={20} style={styles.bar} />
  </View>
);

type InformationProps = Props & { postalCode: string; deliveryInfo?: DeliveryAnswer };

function DeliveryInformation({ productId, postalCode, deliveryInfo }: InformationProps) {
  const { storeId, name } = useStoreInfo();
  const selected = use(SelectedAddressInfoContext)?.selectedAddressInfo;
  const hasPincode = Boolean(selected?.postalCode || postalCode);
  const eta = useGetDeliveryInfoEta(hasPincode, deliveryInfo);
  const charges = useGetDeliveryCharges(hasPincode, deliveryInfo)?.text;
  if (deliveryInfo?.error) return <Text>{DELIVERY_INFO_COPIES.API_FETCHING_ERROR}</Text>;

  const tellOfSight = () =>
    Analytics.impressionEvent({
      category: ARD_EVENTS.DEL_INFO,
      context: {
        store_id: storeId,
        product_id: productId,
        del_estimate_msg: eta?.text,
        del_charge_msg: charges,
        del_time: deliveryInfo?.deliveryEta ? 1 : 0,
      },
    });
  const canDeliver = deliveryInfo?.serviceabilityType !== 'UNSERVICEABLE';
  const hasEstimate = canDeliver && Boolean(deliveryInfo?.deliveryEta?.max);
  const [feeText = '', amount] = charges?.split('₹') ?? [];
  const isDirect = canDeliver && !eta?.text.includes(COPIES.DIRECT_DELIVERED);
  return (
    <InView onChange={isInView => isInView && tellOfSight()} style={styles.lines}>
      {eta && (
        <IconTextComponent
          iconName="Timer"
          text={hasEstimate ? COPIES.ESTIMATE : eta.text}
          highligtedText={hasEstimate ? ` ${eta.text}` : ''}
          textColor={eta.color}
          testID="delivery-eta"
        />
      )}
      {charges ? (
        <IconTextComponent
          iconName="Star"
          text={feeText}
          highligtedText={amount && `₹${amount}`}
          testID="delivery-charges"
        />
      ) : null}
      {isDirect && (
        <IconTextComponent
          iconName="DoubleTick"
          iconSize={16}
          text={`${COPIES.DIRECT_DELIVERY}${name}`}
          testID="delivery-by"
        />
      )}
    </InView>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16, marginTop: 16 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  pressed: { opacity: 0.6 },
  place: { flex: 1 },
  lines: { gap: 8 },
  bar: { borderRadius: 4 },
});
