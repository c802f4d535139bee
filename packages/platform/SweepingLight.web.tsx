import { StyleSheet, View } from 'react-native';
import type { SweepingLightProps } from './SweepingLight';

/** A CSS animation, so that a page of placeholders doesn't slow the app's own code. */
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
