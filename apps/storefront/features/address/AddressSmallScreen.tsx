import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useLayout } from '@storefront/design/layout/useLayout';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartView } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { findNavigator } from '@storefront/navigation/findNavigator';
import { StoreNavigatorId } from '@storefront/navigation/navigatorIds';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { convertToProperCase } from '@storefront/ui-kit/format/convertToProperCase';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AddressHeading } from './components/AddressHeading';
import { CompleteAddress } from './components/chooser/CompleteAddress';
import { MANAGE_DELIVERY_TEXT, MODAL_BODY_COPIES } from './copies';
import { completeAddress } from './data/completeAddress';
import { displayAddressNameAndIcon } from './data/displayAddressNameAndIcon';
import type { SavedAddress } from './data/UserAddresses';
import { useCompleteAddress } from './data/useCompleteAddress';
import { ANALYTICS_COPIES } from './events';

type Props = {
  open: boolean;
  setOpen: (open: boolean) => void;
  /** Undefined while they load. */
  addresses?: SavedAddress[];
  setShowAddressSelected: (address: SavedAddress) => void;
  /** Shows who delivers. */
  shouldShowBanner?: boolean;
  /** Keeps addresses that the store doesn't deliver to from being chosen. */
  shouldShowUnserviceable?: boolean;
  navigation: StorefrontNavigation;
  /** The owner opens the next screen itself. */
  disableNavigation?: boolean;
  handleOnAddNewAddressPress?: () => void;
};

const HIGHEST = 0.85;
const DEFAULT_CALLOUT_HEIGHT = 84;
const CALLOUT_IMAGE_ID = 'doriv/parachute_delivery';

/** A sheet with the shopper's addresses to choose from. */
export function AddressSmallScreen({ open, ...rest }: Props) {
  return open ? <OpenSheet {...rest} /> : null;
}

function OpenSheet({
  setOpen,
  addresses,
  setShowAddressSelected,
  shouldShowBanner = true,
  shouldShowUnserviceable = true,
  navigation,
  disableNavigation = false,
  handleOnAddNewAddressPress,
}: Omit<Props, 'open'>) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const { storeId, name } = useStoreInfo();
  const cartId = useCartView(storeId)?.cartViewData?.id;
  const [callout, measureCallout] = useLayout();
  const [incomplete, setIncomplete] = useState<SavedAddress>();
  const close = () => setOpen(false);

  const choose = (address: SavedAddress) => {
    setShowAddressSelected(address);
    close();
  };
  const askForMissing = (address: SavedAddress) => {
    // The screen that asks for missing details needs an open store; elsewhere a dialog asks.
    if (disableNavigation || !findNavigator(navigation, StoreNavigatorId)) return setIncomplete(address);
    close();
    navigation.navigate('UpdateAddress', { address });
  };
  const add = () => {
    Analytics.clickEvent({ category: ANALYTICS_COPIES.ADD_ADDRESS_BTN, label: cartId });
    close();
    handleOnAddNewAddressPress?.();
    if (!disableNavigation) {
      navigation.navigate('Address', { screen: 'SearchLocation', params: { storeId } });
    }
  };

  return (
    <>
      <BottomSheet open onClose={close} style={{ maxHeight: HIGHEST * window.height }}>
        {shouldShowBanner && (
          <View
            onLayout={measureCallout}
            style={[styles.callout, { backgroundColor: value['color-primary-25'] }]}
          >
            <CdnImage id={CALLOUT_IMAGE_ID} width={46} height={60} isImageKitEnabled />
            <Text category="b2" style={styles.calloutText}>{`${name} ${MANAGE_DELIVERY_TEXT}`}</Text>
          </View>
        )}
        <AddressListModalBody
          addresses={addresses}
          cartId={cartId}
          calloutHeight={callout.height || DEFAULT_CALLOUT_HEIGHT}
          shouldShowUnserviceable={shouldShowUnserviceable}
          onAddNewAddressPress={add}
          setShowAddressSelected={choose}
          onAddressMissingFields={askForMissing}
        />
      </BottomSheet>
      {incomplete && (
        <CompleteAddress
          key={incomplete.id}
          open
          address={incomplete}
          setOpen={() => setIncomplete(undefined)}
          onComplete={choose}
        />
      )}
    </>
  );
}

type BodyProps = Pick<Props, 'addresses' | 'setShowAddressSelected' | 'shouldShowUnserviceable'> & {
  cartId?: string;
  calloutHeight: number;
  onAddNewAddressPress: () => void;
  onAddressMissingFields: (address: SavedAddress) => void;
};

function AddressListModalBody({
  addresses,
  cartId,
  calloutHeight,
  shouldShowUnserviceable,
  onAddNewAddressPress,
  setShowAddressSelected,
  onAddressMissingFields,
}: BodyProps) {
  const { height } = useWindowDimensions();
  const { value } = useTheme();

  const isRead = useIsRead(addresses !== undefined);

  const [press] = useRun(async (address: SavedAddress) => {
    const complete = await completeAddress(address);
    if (complete) setShowAddressSelected(complete);
    else onAddressMissingFields(address);
  });

  return (
    <SafeAreaView
      edges={['bottom']}
      style={[styles.body, { backgroundColor: value['color-background-primary'] }]}
    >
      <DialogContent style={{ maxHeight: HIGHEST * height - calloutHeight }}>
        <Text category="h4" weight="bold" accessibilityRole="header" style={styles.title}>
          {MODAL_BODY_COPIES.chooseAddress}
        </Text>
        {addresses ? (
          <FlatList
            data={addresses}
            keyExtractor={({ id }) => String(id)}
            showsVerticalScrollIndicator={false}
            ItemSeparatorComponent={Divider}
            ListHeaderComponent={
              <AddNewAddressRow
                onAddNewAddressPress={onAddNewAddressPress}
                cartId={addresses.length ? cartId : undefined}
              />
            }
            renderItem={({ item }) => (
              <AddressOptionRow
                item={item}
                onAddressPress={address => isRead() && press(address)}
                shouldShowUnserviceable={shouldShowUnserviceable}
              />
            )}
          />
        ) : (
          <ActivityIndicator size="large" aria-label="Loading" style={styles.waiting} />
        )}
      </DialogContent>
    </SafeAreaView>
  );
}

type AddRowProps = { onAddNewAddressPress: () => void; cartId?: string };

function AddNewAddressRow({ onAddNewAddressPress, cartId }: AddRowProps) {
  useOnMount(() => {
    Analytics.impressionEvent({ category: ANALYTICS_COPIES.ADD_ADDRESS_BTN, label: cartId });
    Analytics.impressionEvent({ category: ANALYTICS_COPIES.CHOOSE_ADDRESS_CARD, label: cartId });
  });
  return (
    <Pressable accessibilityRole="button" onPress={onAddNewAddressPress} style={styles.row}>
      <AddressHeading icon="Plus" title={MODAL_BODY_COPIES.addNewAddress} color="color-primary" />
    </Pressable>
  );
}

type OptionRowProps = {
  item: SavedAddress;
  onAddressPress: (address: SavedAddress) => void;
  shouldShowUnserviceable?: boolean;
};

function AddressOptionRow({ item, onAddressPress, shouldShowUnserviceable }: OptionRowProps) {
  const { addressTag, icon } = displayAddressNameAndIcon(item);
  const isOutOfReach = shouldShowUnserviceable && item.serviceabilityType === 'UNSERVICEABLE';
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isOutOfReach}
      onPress={() => onAddressPress(item)}
      style={styles.row}
    >
      <AddressHeading
        icon={icon}
        title={convertToProperCase(addressTag)}
        text={useCompleteAddress(item)}
        color={isOutOfReach ? 'color-basic-45' : undefined}
      >
        {isOutOfReach && (
          <Text category="b3" color="critical">
            {MODAL_BODY_COPIES.unserviceable}
          </Text>
        )}
      </AddressHeading>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  callout: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  calloutText: { flex: 1 },
  body: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  title: { marginBottom: 8 },
  row: { paddingVertical: 12 },
  waiting: { padding: 32 },
});
