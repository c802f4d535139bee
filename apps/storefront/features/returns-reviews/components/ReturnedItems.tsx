import { Text } from '@storefront/design/text/Text';
import { ItemImages } from '@storefront/ui-kit/media/ItemImages';
import { StyleSheet, View } from 'react-native';

/** The returned items in one line. */
export const ReturnedItems = ({ imageIds, title }: { imageIds: string[]; title: string }) => (
  <View style={styles.row}>
    <ItemImages imageIds={imageIds} />
    <Text category="b1" weight="medium" numberOfLines={2} ellipsizeMode="middle" style={styles.title}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
