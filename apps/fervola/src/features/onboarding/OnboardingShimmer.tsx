import { Shimmer } from '@fervola/design/media/Shimmer';
import { BaseTheme } from '@foundation/theme/BaseTheme';
import { StyleSheet, View } from 'react-native';

const LINES = ['62%', '84%', '76%', '84%', '70%', '48%'] as const;

/** The outline of the onboarding page. */
export function OnboardingShimmer() {
  return (
    <View style={styles.page}>
      <Shimmer height={300} />
      <View style={styles.lines}>
        {LINES.map((width, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change places.
          <Shimmer key={index} height={14} width={width} customShimmerStyle={styles.line} />
        ))}
      </View>
      <Shimmer height={58} width="auto" customShimmerStyle={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BaseTheme.colors.light.background_Primary },
  lines: { flex: 1, alignItems: 'center', gap: 14, paddingTop: 32 },
  line: { borderRadius: 7 },
  button: { margin: 16, marginBottom: 32, borderRadius: 12 },
});
