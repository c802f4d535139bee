import { LinearGradient } from '@fervola/design/LinearGradient';
import { GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { StyleSheet } from 'react-native';

type Props = {
  locations?: readonly (number | null)[] | null;
  fallback: readonly [number, number, number, number];
};

/** Darkens a picture's lower part, so that the words on it can be read. */
export function BottomShade({ locations, fallback }: Props) {
  const colors = GRADIENT_COLORS.bottom_overlay;
  const stops = locations?.length === colors.length && !locations.includes(null) ? locations : fallback;
  return (
    <LinearGradient
      pointerEvents="none"
      colors={colors}
      overrideProps={{ locations: stops as typeof fallback }}
      style={styles.shade}
    />
  );
}

const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: '74%' },
});
