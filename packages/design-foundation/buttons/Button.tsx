import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../text/Text';
import { useTheme } from '../theme/ThemeProvider';
import { type ButtonVariant, buttonColors } from './buttonColors';
import { BUTTON_RADIUS, buttonStyle } from './buttonStyle';
import { useThrottledPress } from './useThrottledPress';

type Props = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  variant?: ButtonVariant;
  buttonSize?: 'small' | 'medium' | 'large';
  isDisabled?: boolean;
  /** In milliseconds; further presses within this time are ignored. */
  throttleDuration?: number;
  style?: StyleProp<ViewStyle>;
  /** The label. */
  children?: ReactNode;
  type?: string;
  textVariant?: string;
};

const LEAST_HEIGHTS = { small: 38, medium: 44, large: 58 };
const PRESSED_SCALE = 0.95;
const FILL_DURATION = 1600;

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export function Button({ variant = 'primary', ...rest }: Props) {
  return variant === 'primaryWithDelayedLoading' ? (
    <SelfPressingButton {...rest} />
  ) : (
    <PlainButton variant={variant} {...rest} />
  );
}

function PlainButton({
  variant = 'primary',
  buttonSize = 'medium',
  isDisabled,
  onPress,
  onPressIn,
  onPressOut,
  throttleDuration,
  style,
  children,
  bar,
  ...rest
}: Props & { bar?: ReactNode }) {
  const { colors } = useTheme();
  const [scale] = useState(() => new Animated.Value(1));
  const press = useThrottledPress(onPress, throttleDuration);

  const scaleTo = (toValue: number) =>
    Animated.timing(scale, { toValue, duration: 100, useNativeDriver: NATIVE_DRIVER }).start();

  return (
    <AnimatedPressable
      accessibilityRole="button"
      {...rest}
      disabled={isDisabled}
      onPress={press}
      onPressIn={(event: GestureResponderEvent) => {
        scaleTo(PRESSED_SCALE);
        onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        scaleTo(1);
        onPressOut?.(event);
      }}
      style={[
        buttonStyle(colors, variant, isDisabled),
        { minWidth: 96, minHeight: LEAST_HEIGHTS[buttonSize], transform: [{ scale }] },
        style,
      ]}
    >
      {bar}
      <Text
        variant={buttonSize === 'small' ? 'button_Text_BT4' : 'button_Text_BT3'}
        color={buttonColors(variant, isDisabled).label}
        textAlign="center"
        allowFontScaling={false}
        testID="button-label"
      >
        {children}
      </Text>
    </AnimatedPressable>
  );
}

/** Presses itself once its progress bar is full, unless the diner is faster. */
function SelfPressingButton({ onPress, isDisabled, ...rest }: Props) {
  const { colors } = useTheme();
  const [isWaiting, setIsWaiting] = useState(true);
  const [progress] = useState(() => new Animated.Value(0));
  const pressItself = useEffectEvent(() => {
    setIsWaiting(false);
    onPress?.(null as unknown as GestureResponderEvent);
  });

  useEffect(() => {
    if (!isWaiting || isDisabled) return;
    const fill = Animated.timing(progress, {
      toValue: 1,
      duration: FILL_DURATION,
      useNativeDriver: NATIVE_DRIVER,
    });
    fill.start();
    const timer = setTimeout(pressItself, FILL_DURATION);
    return () => {
      fill.stop();
      clearTimeout(timer);
    };
  }, [isWaiting, isDisabled, progress]);

  return (
    <PlainButton
      {...rest}
      variant={isWaiting ? 'primaryWithDelayedLoading' : 'primary'}
      isDisabled={isDisabled}
      onPress={event => {
        setIsWaiting(false);
        onPress?.(event);
      }}
      bar={
        isWaiting && (
          <View
            pointerEvents="none"
            style={{
              position: 'absolute',
              inset: 0,
              justifyContent: 'flex-end',
              overflow: 'hidden',
              borderRadius: BUTTON_RADIUS,
            }}
          >
            <Animated.View
              style={{
                height: 4,
                backgroundColor: colors.primary,
                transformOrigin: 'left',
                transform: [{ scaleX: progress }],
              }}
            />
          </View>
        )
      }
    />
  );
}
