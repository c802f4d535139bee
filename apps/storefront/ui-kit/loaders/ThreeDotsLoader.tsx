import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Props = { color?: Color };

const DOTS = [0, 1, 2];
const GROW_MS = 400;
const STEP_MS = GROW_MS + 100;

/** Three dots that light up in turn, small enough to fit into a button. */
export function ThreeDotsLoader({ color = 'color-background-primary' }: Props) {
  const { value } = useTheme();
  const [active, setActive] = useState(0);

  useEffect(() => {
    const timer = setInterval(() => setActive(last => (last + 1) % DOTS.length), STEP_MS);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.row} role="progressbar" aria-label="Loading">
      {DOTS.map(dot => (
        <Dot key={dot} isActive={dot === active} color={colorOf(value, color)} />
      ))}
    </View>
  );
}

function Dot({ isActive, color }: { isActive: boolean; color: string }) {
  const scale = useAnimatedValue(1);

  useEffect(() => {
    const toValue = isActive ? 1.25 : 1;
    const motion = Animated.timing(scale, { toValue, duration: GROW_MS, useNativeDriver: NATIVE_DRIVER });
    motion.start();
    return () => motion.stop();
  }, [scale, isActive]);

  return (
    <Animated.View
      style={[styles.dot, { backgroundColor: color, opacity: isActive ? 1 : 0.4, transform: [{ scale }] }]}
    />
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, marginRight: SpacingValue['space-xx-small'] },
});
