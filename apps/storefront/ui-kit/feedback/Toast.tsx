import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ToastProps } from './useToast';

type Props = { text: string; properties?: ToastProps; leaving: boolean; onGone: () => void };

/** Space for a tab bar or a screen's main button, which a toast must not cover. */
const BOTTOM_BAR_HEIGHT = 64;
const LARGE_SCREEN_WIDTH = 360;

export function Toast({ text, properties = {}, leaving, onGone }: Props) {
  const { accessoryLeft, style, ...viewProps } = properties;
  const { value: theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useScreenSize() === ScreenSize.Large;
  const shown = useAnimatedValue(0);

  useEffect(() => {
    Animated.timing(shown, {
      toValue: leaving ? 0 : 1,
      duration: leaving ? 140 : 220,
      easing: leaving ? Easing.in(Easing.quad) : Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => finished && leaving && onGone());
  }, [shown, leaving, onGone]);

  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      role="status"
      testID="toast"
      {...viewProps}
      style={[
        styles.toast,
        { bottom: bottom + BOTTOM_BAR_HEIGHT + 16, backgroundColor: theme['color-basic-100'] },
        isLarge && styles.onLargeScreen,
        style,
        {
          opacity: shown,
          transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [16, 0] }) }],
        },
      ]}
    >
      {accessoryLeft && <View style={styles.accessory}>{accessoryLeft}</View>}
      <Text category="b2" weight="medium" color="color-basic-0" numberOfLines={4} style={styles.text}>
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: 16,
    right: 16,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 12,
    pointerEvents: 'none',
  },
  onLargeScreen: {
    left: '50%',
    right: 'auto',
    width: LARGE_SCREEN_WIDTH,
    marginLeft: -LARGE_SCREEN_WIDTH / 2,
  },
  accessory: { marginRight: 12 },
  text: { flexShrink: 1 },
});
