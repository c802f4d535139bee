import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { displayAddressNameAndIcon } from '@storefront/features/address/data/displayAddressNameAndIcon';
import { getFormattedAddress } from '@storefront/features/address/data/getFormattedAddress';
import { type SavedAddress, UserAddresses } from '@storefront/features/address/data/UserAddresses';
import { useData } from '@storefront/shell/dataCache/useData';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import { SAVED_ADDRESSES_COPIES } from '../../copies';
import { AccountPage } from '../AccountPage';

/** The shopper's delivery addresses, read-only. */
export function SavedAddresses() {
  const addresses = useData(UserAddresses());
  const isWide = useScreenSize() === ScreenSize.Large;

  return (
    <AccountPage>
      {addresses.length ? (
        <View style={styles.cards}>
          {addresses.map((address, index) => (
            <View
              key={address.id}
              style={[styles.place, isWide && [styles.half, index % 2 ? styles.right : styles.left]]}
            >
              <CardItem address={address} />
            </View>
          ))}
        </View>
      ) : (
        <SavedAddressesEmptyState />
      )}
    </AccountPage>
  );
}

function CardItem({ address }: { address: SavedAddress }) {
  const { addressTag, icon } = displayAddressNameAndIcon(address);
  return (
    <Surface style={styles.card}>
      <View style={styles.title}>
        <SvgIcon icon={icon} width={16} height={16} style={styles.icon} />
        <Text weight="bold" style={styles.name}>
          {addressTag}
        </Text>
      </View>
      <Text category="b2" style={styles.text}>
        {getFormattedAddress(address)}
      </Text>
    </Surface>
  );
}

const SavedAddressesEmptyState = () => (
  <View style={styles.empty}>
    <CdnImage id="doriv/saved_addresses_empty_state" width={246} height={246} />
    <Text category="h4">{SAVED_ADDRESSES_COPIES.EMPTY_TITLE}</Text>
    <Text category="s3" style={styles.centred}>
      {SAVED_ADDRESSES_COPIES.EMPTY_TEXT}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 16 },
  place: { width: '100%', marginTop: 16 },
  half: { width: '50%' },
  left: { paddingRight: 8 },
  right: { paddingLeft: 8 },
  card: { flexGrow: 1, minHeight: 100, gap: 8, padding: 16, borderRadius: 10 },
  title: { flexDirection: 'row', gap: 8 },
  icon: { marginTop: 2 },
  name: { flexShrink: 1 },
  text: { flexGrow: 1 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 16 },
  centred: { textAlign: 'center' },
});
