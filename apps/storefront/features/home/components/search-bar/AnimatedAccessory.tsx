import { afterInteractions } from '@platform/afterInteractions';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Props = { durationInMs: number; delayInMs?: number };

/** The search icon turns into a back arrow once the screen has slid in. */
export function AnimatedAccessory({ durationInMs, delayInMs = 0 }: Props) {
  const progress = useAnimatedValue(0);

  useEffect(() => {
    const motion = Animated.timing(progress, {
      toValue: 1,
      duration: durationInMs,
      delay: delayInMs,
      useNativeDriver: NATIVE_DRIVER,
    });
    const callOff = afterInteractions(() => motion.start());
    return () => {
      callOff();
      motion.stop();
    };
  }, [progress, durationInMs, delayInMs]);

  const through = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange });
  const magnifier = {
    opacity: through([0, 0.25, 0.5, 1], [1, 0.1, 0, 0]),
    transform: [{ translateX: through([0, 0.5, 1], [0, -9, -9]) }],
  };
  const chevron = {
    opacity: through([0, 0.5, 1], [0, 0.5, 1]),
    transform: [{ translateX: through([0, 0.5, 1], [0, -10, -20]) }],
  };
  return (
    <View style={styles.row}>
      <Animated.View style={magnifier}>
        <SvgIcon icon="Magnifier" width={18} height={18} color="color-basic-60" />
      </Animated.View>
      <Animated.View style={chevron}>
        <SvgIcon icon="ChevronLeft" width={22} height={22} color="color-basic-60" />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { width: 18, flexDirection: 'row', alignItems: 'center' } });
