import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import type { CustomMessage } from '../../data/CustomMessage';

/** Says whether the products that the seller has added to the shopper's cart are still available. */
export function CustomProductEnquireMessage({ message }: CustomMessageProps) {
  const { value } = useTheme();
  const { text, customProductList = [] } = message.payload as Partial<
    CustomMessage<'customProductEnquire'>['payload']
  >;
  return (
    <View style={styles.card}>
      {customProductList.length > 0 && (
        <View
          style={[
            styles.box,
            { borderColor: value['color-warning-200'], backgroundColor: value['color-warning-25'] },
          ]}
        >
          {customProductList.map((name, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same name, and none moves
            <View key={at} style={styles.row}>
              <View style={[styles.dot, { backgroundColor: value['color-basic-75'] }]} />
              <Text category="b2" style={styles.name}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      )}
      <Text category="b1">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: 100, gap: 8 },
  box: { gap: 4, padding: 12, borderWidth: StyleSheet.hairlineWidth, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 4, height: 4, borderRadius: 2 },
  name: { flexShrink: 1 },
});
