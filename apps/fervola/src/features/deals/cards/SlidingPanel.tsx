import { COLORS } from '@fervola/design/theme/colors';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = { isShown: boolean; height: number; children: ReactNode };

const DURATION = 700;

/** Keeps a toast clear of the panel. */
export const ABOVE_PANEL = { bottom: 105 };

/** Comes up from the page's lower edge once something is chosen. */
export function SlidingPanel({ isShown, height: ownHeight, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const height = ownHeight + bottom;
  const [translateY] = useState(() => new Animated.Value(height));

  useEffect(() => {
    const toValue = isShown ? 0 : height + 10;
    const slide = Animated.timing(translateY, {
      toValue,
      duration: DURATION,
      useNativeDriver: NATIVE_DRIVER,
    });
    slide.start();
    return () => slide.stop();
  }, [isShown, height, translateY]);

  return (
    <Animated.View
      aria-hidden={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[styles.panel, { height, paddingBottom: bottom, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    gap: 6,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.light.background_Primary,
    boxShadow: '0px -4px 16px rgba(2, 6, 12, 0.12)',
  },
});
