import { Shimmer } from '@fervola/design/media/Shimmer';
import { StyleSheet, View } from 'react-native';
import { GROUND } from './OnboardingFrame';

const LINES = ['62%', '84%', '76%', '84%', '70%', '48%'] as const;

/** The outline of the onboarding page, on its dark background. */
export function OnboardingShimmer() {
  return (
    <View style={styles.page}>
      <View style={styles.outline}>
        <Shimmer height={300} />
        <View style={styles.lines}>
          {LINES.map((width, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places.
            <Shimmer key={index} height={14} width={width} customShimmerStyle={styles.line} />
          ))}
        </View>
        <Shimmer height={58} width="auto" customShimmerStyle={styles.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: GROUND },
  // The outline's boxes are coloured for a white page.
  outline: { flex: 1, opacity: 0.12 },
  lines: { flex: 1, alignItems: 'center', gap: 14, paddingTop: 32 },
  line: { borderRadius: 7 },
  button: { margin: 16, marginBottom: 32, borderRadius: 12 },
});
