import { StyleSheet, View } from 'react-native';
import type { SweepingLightProps } from './SweepingLight';

/** Moved by the browser alone, so that a page of placeholders leaves the app's own work its time. */
export function SweepingLight({ colors, duration }: SweepingLightProps) {
  const look: object = {
    animationDuration: `${duration}ms`,
    backgroundImage: `linear-gradient(to right, ${colors.join(', ')})`,
  };
  return <View style={[styles.band, look]} />;
}

const passes: object = {
  animationKeyframes: {
    from: { transform: 'translateX(-100%)' },
    to: { transform: 'translateX(100%)' },
  },
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
};

const styles = StyleSheet.create({ band: { ...StyleSheet.absoluteFill, ...passes } });
