import { Text } from '@storefront/design/text/Text';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = { amount: number; linkText: string; onPress: () => void };

/** The cart's total, with a link to the bill. */
export const BillAmount = ({ amount, linkText, onPress }: Props) => (
  <View style={styles.amount}>
    <Text category="h5" weight="bold" color="highest">
      {formatNumberWithIndianSystem(amount, { showRupeeSymbol: true })}
    </Text>
    <Pressable accessibilityRole="link" hitSlop={{ top: 12, bottom: 12 }} onPress={onPress}>
      <Text category="b3" weight="bold" color="primary">
        {linkText}
      </Text>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({ amount: { flex: 2, gap: 2 } });
