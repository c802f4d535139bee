import type { ComponentProps } from 'react';
import { Animated, Pressable, type PressableProps, StyleSheet } from 'react-native';

type Props = Omit<PressableProps, 'style' | 'children'> &
  // The style of the background, whose colour may be animated.
  Pick<ComponentProps<typeof Animated.View>, 'style' | 'children'>;

/** An icon that can be pressed, with a background of its own. */
export const IconContainer = ({ style, children, ...rest }: Props) => (
  <Pressable
    accessible
    accessibilityRole="button"
    {...rest}
    hitSlop={4}
    style={({ pressed }) => [styles.container, pressed && styles.pressed]}
  >
    <Animated.View style={[styles.backing, style]}>{children}</Animated.View>
  </Pressable>
);

const styles = StyleSheet.create({
  container: { marginLeft: 8 },
  pressed: { opacity: 0.6 },
  backing: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
});
