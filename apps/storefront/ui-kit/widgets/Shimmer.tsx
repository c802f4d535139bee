import { SweepingLight } from '@platform/SweepingLight';
import { useLayout } from '@storefront/design/layout/useLayout';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';

type Props = ComponentProps<typeof View> & { width?: DimensionValue; height?: DimensionValue };

const SWEEP_MS = 1000;

/** A placeholder for loading content. */
export function Shimmer({ width = '100%', height = '100%', style, ...rest }: Props) {
  const { type, value } = useTheme();
  const [layout, measure] = useLayout();
  const ground = value['color-basic-5'];
  const shine = type === 'dark' ? value['color-basic-15'] : '#FDFDFE';

  return (
    <View
      aria-hidden
      onLayout={measure}
      {...rest}
      style={[styles.box, { width, height, backgroundColor: ground }, style]}
    >
      {layout.width > 0 && layout.height > 0 && (
        <SweepingLight width={layout.width} colors={[ground, shine, ground]} duration={SWEEP_MS} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
