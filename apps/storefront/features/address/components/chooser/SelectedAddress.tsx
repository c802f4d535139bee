import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { displayAddressNameAndIcon } from '../../data/displayAddressNameAndIcon';
import type { SavedAddress } from '../../data/UserAddresses';
import { useCompleteAddress } from '../../data/useCompleteAddress';

type Props = { address: SavedAddress; onChangeAddress: () => void };

/** The chosen address, with a button to choose another. */
export function SelectedAddress({ address, onChangeAddress }: Props) {
  const { value } = useTheme();
  const { addressTag, icon } = displayAddressNameAndIcon(address, true);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.title}>
          <SvgIcon icon={icon} width={16} height={16} />
          <Text weight="bold" style={styles.name}>
            {addressTag}
          </Text>
        </View>
        <Text category="b2">{useCompleteAddress(address)}</Text>
      </View>
      <Button
        size="small"
        disableElevation
        onPress={onChangeAddress}
        textStyle={{ color: value['color-primary'] }}
        style={{ backgroundColor: value['color-primary-25'] }}
      >
        Change
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 16 },
  texts: { flexShrink: 1, maxWidth: 256, gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
});
