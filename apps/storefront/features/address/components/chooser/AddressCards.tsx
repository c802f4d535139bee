import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import type { IconName } from '@storefront/design/icons/icons';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { SelectedAddressInfoContext } from '@storefront/shell/address/SelectedAddressInfoContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { completeAddress } from '../../data/completeAddress';
import { displayAddressNameAndIcon } from '../../data/displayAddressNameAndIcon';
import { selectedAddressOf } from '../../data/selectedAddressOf';
import type { SavedAddress } from '../../data/UserAddresses';
import { useCompleteAddress } from '../../data/useCompleteAddress';
import { ANALYTICS_COPIES } from '../../events';
import { CompleteAddress } from './CompleteAddress';

type Props = {
  addresses: SavedAddress[];
  shouldShowUnserviceable: boolean;
  /** Gets the address, which is complete. */
  onPick: (address: SavedAddress) => void;
  /** Called when another page opens. */
  onLeave?: () => void;
};

/** The addresses as cards, two to a row, and a last card that adds an address. */
export function AddressCards({ addresses, shouldShowUnserviceable, onPick, onLeave }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { storeId } = useStoreInfo();
  const cartId = useCartViewData(storeId)?.id;
  const selected = use(SelectedAddressInfoContext);
  const [incomplete, setIncomplete] = useState<SavedAddress>();
  const [isAsking, setIsAsking] = useState(false);
  const isRead = useIsRead(addresses.length);

  const handOver = (address: SavedAddress) => {
    onPick(address);
    selected?.updateSelectedAddressInfo(current => ({ ...current, ...selectedAddressOf(address) }));
  };
  const [pick] = useRun(async (address: SavedAddress) => {
    const complete = await completeAddress(address);
    if (complete) return handOver(complete);
    setIncomplete(address);
    setIsAsking(true);
  });
  const add = () => {
    Analytics.clickEvent({ category: ANALYTICS_COPIES.ADD_ADDRESS_BTN, label: cartId });
    onLeave?.();
    navigation.navigate('Address', { screen: 'SearchLocation', params: { storeId } });
  };

  return (
    <View style={styles.cards}>
      {addresses.map(address => (
        <CardItem
          key={address.id}
          address={address}
          isOutOfReach={shouldShowUnserviceable && address.serviceabilityType === 'UNSERVICEABLE'}
          onPress={() => isRead() && pick(address)}
        />
      ))}
      <AddAddressCardItem onAddNewAddressPress={add} cartId={cartId} />
      {incomplete && (
        <CompleteAddress
          key={incomplete.id}
          address={incomplete}
          open={isAsking}
          setOpen={setIsAsking}
          onComplete={handOver}
        />
      )}
    </View>
  );
}

type CardItemProps = { address: SavedAddress; isOutOfReach: boolean; onPress: () => void };

function CardItem({ address, isOutOfReach, onPress }: CardItemProps) {
  const { addressTag, icon } = displayAddressNameAndIcon(address);
  return (
    <CardBox icon={icon} title={addressTag}>
      <Text category="b2" style={styles.text}>
        {useCompleteAddress(address)}
      </Text>
      <Button
        size="small"
        color={isOutOfReach ? 'tertiary' : 'primary'}
        disabled={isOutOfReach}
        onPress={onPress}
        style={styles.button}
      >
        {isOutOfReach ? 'Unavailable' : 'Deliver here'}
      </Button>
    </CardBox>
  );
}

type AddCardProps = { onAddNewAddressPress: () => void; cartId?: string };

function AddAddressCardItem({ onAddNewAddressPress, cartId }: AddCardProps) {
  const { value } = useTheme();
  useOnMount(() => Analytics.impressionEvent({ category: ANALYTICS_COPIES.ADD_ADDRESS_BTN, label: cartId }));
  return (
    <CardBox icon="Location" title="Add new address" isDashed>
      <Button
        size="small"
        disableElevation
        onPress={onAddNewAddressPress}
        textStyle={{ color: value['color-primary'] }}
        style={[styles.button, styles.add, { backgroundColor: value['color-primary-25'] }]}
      >
        Add new
      </Button>
    </CardBox>
  );
}

type BoxProps = { icon: IconName; title: string; isDashed?: boolean; children: ReactNode };

function CardBox({ icon, title, isDashed, children }: BoxProps) {
  const { value } = useTheme();
  return (
    <View style={styles.place}>
      <View style={[styles.card, isDashed && styles.dashed, { borderColor: value['color-basic-15'] }]}>
        <View style={styles.title}>
          <SvgIcon icon={icon} width={16} height={16} />
          <Text weight="bold" style={styles.name}>
            {title}
          </Text>
        </View>
        {children}
      </View>
    </View>
  );
}

const GAP = 16;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginHorizontal: -GAP / 2 },
  place: { width: '50%', paddingHorizontal: GAP / 2 },
  card: { flexGrow: 1, gap: 8, padding: 16, borderWidth: 1, borderRadius: 12 },
  dashed: { borderStyle: 'dashed' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  text: { flexGrow: 1 },
  button: { alignSelf: 'flex-start' },
  add: { marginTop: 24 },
});
