import { hapticTap } from '@platform/hapticTap';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { spacePress } from '@platform/spacePress';
import { useEffect, useReducer, useRef } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '../layout/useAnimatedValue';
import { useTheme } from '../theme/useTheme';

type Props = Omit<PressableProps, 'children' | 'onPress'> & {
  checked?: boolean;
  color?: 'primary' | 'secondary';
  /** Called with the new state once the thumb has arrived. */
  onChange?: (checked: boolean) => void;
  thumbStyle?: StyleProp<ViewStyle>;
};

const SLIDE_MS = 100;
const TRAVEL = 20;

export function Toggle({
  checked = false,
  color = 'primary',
  disabled,
  onChange,
  thumbStyle,
  ...rest
}: Props) {
  const { value } = useTheme();
  const position = useAnimatedValue(checked ? 1 : 0);
  const isSliding = useRef(false);
  const [changes, countChange] = useReducer((count: number) => count + 1, 0);

  // The thumb also returns when the owner has refused the change.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => position.setValue(checked ? 1 : 0), [position, checked, changes]);
  useEffect(() => () => position.stopAnimation(), [position]);

  const slide = () => {
    if (isSliding.current) return;
    isSliding.current = true;
    hapticTap();
    Animated.timing(position, {
      toValue: checked ? 0 : 1,
      duration: SLIDE_MS,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => {
      isSliding.current = false;
      if (!finished) return;
      onChange?.(!checked);
      countChange();
    });
  };

  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, TRAVEL] });
  return (
    <Pressable
      role="switch"
      aria-checked={checked}
      hitSlop={8}
      {...rest}
      disabled={disabled}
      onPress={slide}
      {...(!disabled && spacePress(slide))}
    >
      <Animated.View
        style={[styles.track, { backgroundColor: value['color-basic-30'] }, disabled && styles.disabled]}
      >
        <Animated.View
          style={[
            styles.fill,
            {
              backgroundColor: value[color === 'primary' ? 'color-primary' : 'color-basic-75'],
              opacity: position,
            },
          ]}
        />
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }, thumbStyle]} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 44, height: 24, borderRadius: 12, padding: 2 },
  fill: { ...StyleSheet.absoluteFill, borderRadius: 12 },
  thumb: { width: 20, height: 20, borderRadius: 10, backgroundColor: '#FFFFFF', elevation: 2 },
  disabled: { opacity: 0.5 },
});
