import { Shimmer } from '@storefront/ui-kit/widgets/Shimmer';
import { StyleSheet, View } from 'react-native';

/** The content's width on large screens. */
export const SLOT_FORM_WIDTH = 500;

export const SlotSelectionScreenLoader = () => (
  <View style={styles.groups} testID="slots-loader">
    {['date', 'time'].map(group => (
      <View key={group} style={styles.group}>
        <Shimmer width={100} height={20} style={styles.bar} />
        <Shimmer height={40} style={styles.bar} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  groups: { width: '100%', maxWidth: SLOT_FORM_WIDTH, alignSelf: 'center', gap: 32, padding: 16 },
  group: { gap: 12 },
  bar: { borderRadius: 8 },
});
