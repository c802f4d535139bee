import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Progress } from '../logic/orderListTexts';

type Props = Progress & { style?: StyleProp<ViewStyle> };

const LOOKS: Record<Progress['type'], { fill: ThemeColor; dot?: ThemeColor; halo: string }> = {
  success: { fill: 'color-positive-200', dot: 'color-positive-400', halo: 'rgba(110, 184, 136, 0.2)' },
  warning: { fill: 'color-warning-300', dot: 'color-warning-500', halo: 'rgba(252, 205, 22, 0.2)' },
  danger: { fill: 'color-critical-400', halo: 'transparent' },
};

/** An order's progress as a bar with a mark at its end. */
export function StatusProgress({ fillWidth, type, style }: Props) {
  const { value } = useTheme();
  const { fill, dot, halo } = LOOKS[type];
  const width = `${100 * Math.min(fillWidth, 1)}%` as const;

  return (
    <View style={[styles.track, { backgroundColor: value['color-basic-15'] }, style]}>
      <View style={[styles.fill, { width, backgroundColor: value[fill] }]}>
        {dot ? (
          <View style={[styles.mark, styles.halo, { backgroundColor: halo }]}>
            <View style={[styles.dot, { backgroundColor: value[dot] }]} />
          </View>
        ) : (
          <View style={[styles.mark, styles.alert, { backgroundColor: value['color-background-primary'] }]}>
            <SvgIcon icon="AlertCircle" width={12} height={12} color="color-critical-500" />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4, borderRadius: 16 },
  fill: { height: 4, borderRadius: 16 },
  mark: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  halo: { width: 10, height: 10, borderRadius: 5, top: -3, right: -5 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  alert: { borderRadius: 6, top: -4, right: -6 },
});
