import { useNavigation } from '@react-navigation/native';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { DialogContent } from '@storefront/design/overlays/DialogContent';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useData } from '@storefront/shell/dataCache/useData';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AddressListResource } from './data/AddressListResource';
import { displayAddressNameAndIcon } from './data/displayAddressNameAndIcon';
import { getFormattedAddress } from './data/getFormattedAddress';
import type { SavedAddress } from './data/UserAddresses';

type Props = {
  storeId: string;
  open: boolean;
  setOpen: (open: boolean) => void;
  setAddressSelected: (address: SavedAddress) => void;
  /** Keeps addresses that the store doesn't deliver to from being chosen. */
  shouldShowUnserviceable?: boolean;
};

/** Lets a signed-in shopper choose among the saved addresses. */
export function AddressList({
  storeId,
  open,
  setOpen,
  setAddressSelected,
  shouldShowUnserviceable = true,
}: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { height } = useWindowDimensions();

  const choose = (address: SavedAddress) => {
    setOpen(false);
    if (address.city && address.state && address.postalCode) setAddressSelected(address);
    else navigation.navigate('UpdateAddress', { address });
  };
  const add = () => {
    setOpen(false);
    navigation.navigate('Address', { screen: 'SearchLocation', params: { storeId } });
  };

  return (
    <BottomSheet open={open} onClose={() => setOpen(false)}>
      <SafeAreaView edges={['bottom']}>
        <DialogContent style={{ maxHeight: 0.85 * height }}>
          <Text category="h4" weight="bold" accessibilityRole="header" style={styles.title}>
            Choose a delivery address
          </Text>
          <ResetErrorBoundary>
            <Addresses
              storeId={storeId}
              shouldShowUnserviceable={shouldShowUnserviceable}
              {...{ choose, add }}
            />
          </ResetErrorBoundary>
        </DialogContent>
      </SafeAreaView>
    </BottomSheet>
  );
}

type AddressesProps = Pick<Props, 'storeId' | 'shouldShowUnserviceable'> & {
  choose: (address: SavedAddress) => void;
  add: () => void;
};

function Addresses({ storeId, shouldShowUnserviceable, choose, add }: AddressesProps) {
  const { addresses } = useData(AddressListResource({ storeId }));
  return (
    <FlatList
      data={addresses}
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={Divider}
      ListHeaderComponent={<Row icon="Plus" title="Add New Address" color="color-primary" onPress={add} />}
      renderItem={({ item }) => {
        const { addressTag, icon } = displayAddressNameAndIcon(item);
        const isOutOfReach = shouldShowUnserviceable && item.serviceabilityType === 'UNSERVICEABLE';
        return (
          <Row
            icon={icon}
            title={addressTag}
            text={getFormattedAddress(item)}
            color={isOutOfReach ? 'color-basic-45' : undefined}
            warning={isOutOfReach ? 'Unserviceable' : undefined}
            onPress={isOutOfReach ? undefined : () => choose(item)}
          />
        );
      }}
    />
  );
}

type RowProps = {
  icon: IconName;
  title: string;
  text?: string;
  warning?: string;
  color?: 'color-primary' | 'color-basic-45';
  onPress?: () => void;
};

function Row({ icon, title, text, warning, color, onPress }: RowProps) {
  const { value } = useTheme();
  return (
    <Pressable accessibilityRole="button" disabled={!onPress} onPress={onPress} style={styles.row}>
      <View style={[styles.icon, { borderColor: value['color-basic-15'] }]}>
        <SvgIcon icon={icon} width={16} height={16} color={color} />
      </View>
      <View style={styles.texts}>
        <Text category="b1" weight="bold" color={color}>
          {title}
        </Text>
        {text ? (
          <Text category="b2" color={color ?? 'medium'}>
            {text}
          </Text>
        ) : null}
        {warning ? (
          <Text category="b3" color="critical">
            {warning}
          </Text>
        ) : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
  },
  texts: { flex: 1, gap: 2 },
});
