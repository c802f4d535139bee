import { Text } from '@storefront/design/text/Text';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { StyleSheet, View } from 'react-native';

type Props = { name?: string; isStarSeller: boolean };

export const StoreName = ({ name, isStarSeller }: Props) => (
  <View style={styles.row}>
    <Text category="b1" weight="bold" color="color-positive-500" numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {isStarSeller && <StarSellerBadge />}
  </View>
);

const styles = StyleSheet.create({
  // As high as the badge, so that the names on neighbouring cards align.
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 26 },
  name: { flexShrink: 1 },
});
