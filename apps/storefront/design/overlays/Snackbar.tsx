import { createListeners } from '@platform/createListeners';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import {
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useState,
  useSyncExternalStore,
} from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { Text } from '../text/Text';
import { ElevationValue } from '../theme/ElevationValue';
import { useTheme } from '../theme/useTheme';

type Action = { text: string; onPress: () => void; textStyle?: StyleProp<TextStyle> };

type BarProps = {
  isAutoDismiss?: boolean;
  onSnackBarDismiss?: () => void;
  accessoryLeft?: ReactNode;
  /** The action at the right end. */
  touchableRight?: ReactElement | Action | null;
  style?: StyleProp<ViewStyle>;
  childrenStyle?: StyleProp<TextStyle>;
  /** The message, or an element that takes its place. */
  children?: ReactNode;
  testID?: string;
};

type Props = BarProps & { isActive: boolean };

let shown = 0;
const { subscribe, tell } = createListeners();

function count(change: 1 | -1) {
  shown += change;
  tell();
}

/** Whether any snackbar shows. */
export const useIsSnackbarShown = () => useSyncExternalStore(subscribe, () => shown > 0);

/** A bar along the bottom of its parent. It comes once each time `isActive` turns true. */
export const Snackbar = ({ isActive, ...rest }: Props) => (isActive ? <Bar {...rest} /> : null);

const IN_MS = 400;
const STAY_MS = 4000;
const OUT_MS = 200;
const RISE = 80;

function Bar({
  isAutoDismiss = true,
  onSnackBarDismiss,
  accessoryLeft,
  touchableRight,
  style,
  childrenStyle,
  children,
  testID,
}: BarProps) {
  const { value } = useTheme();
  const presence = useAnimatedValue(0);
  const [isGone, setIsGone] = useState(false);
  const leave = useEffectEvent(() => {
    setIsGone(true);
    onSnackBarDismiss?.();
  });

  useEffect(() => {
    move(presence, 1, IN_MS).start();
    return () => presence.stopAnimation();
  }, [presence]);

  useEffect(() => {
    if (!isAutoDismiss) return;
    const timer = setTimeout(
      () => move(presence, 0, OUT_MS).start(({ finished }) => finished && leave()),
      IN_MS + STAY_MS,
    );
    return () => clearTimeout(timer);
  }, [presence, isAutoDismiss]);

  useEffect(() => {
    if (isGone) return;
    count(1);
    return () => count(-1);
  }, [isGone]);

  if (isGone) return null;

  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [RISE, 0] });
  return (
    <Animated.View
      role="alert"
      aria-live="polite"
      testID={testID}
      style={[
        styles.bar,
        ElevationValue[4],
        { backgroundColor: value['color-basic-100'], opacity: presence, transform: [{ translateY }] },
        style,
      ]}
    >
      {accessoryLeft}
      {isValidElement(children) ? (
        <View style={styles.message}>{children}</View>
      ) : (
        <Text category="b2" color="color-basic-0" style={[styles.message, childrenStyle]}>
          {children}
        </Text>
      )}
      {touchableRight && 'text' in touchableRight ? (
        <Text
          category="btn4"
          weight="bold"
          color="color-basic-0"
          role="button"
          onPress={touchableRight.onPress}
          style={[styles.action, touchableRight.textStyle]}
        >
          {touchableRight.text}
        </Text>
      ) : (
        touchableRight
      )}
    </Animated.View>
  );
}

const move = (presence: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(presence, { toValue, duration, useNativeDriver: NATIVE_DRIVER });

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
  message: { flex: 1 },
  action: { textTransform: 'uppercase', paddingVertical: 4 },
});
