import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const SIZE = 12;

/** Half discs that look like notches in the parent's right edge. */
export function EdgeNotches({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={styles.edge} pointerEvents="none">
      {['top', 'middle', 'bottom'].map(place => (
        <View key={place} style={[styles.notch, style]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: -SIZE / 2,
    justifyContent: 'center',
    gap: SpacingValue['space-x-small'],
  },
  notch: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
});
