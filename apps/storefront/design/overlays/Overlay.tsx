import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/useTheme';

type Props = Omit<PressableProps, 'style'> & {
  backgroundColor?: 'transparent' | 'primary' | 'secondary';
  style?: StyleProp<ViewStyle>;
};

/** A backdrop over all of its parent; its children take their own presses. */
export function Overlay({ backgroundColor = 'transparent', style, ...rest }: Props) {
  const { value } = useTheme();
  const color =
    backgroundColor !== 'transparent' &&
    value[backgroundColor === 'primary' ? 'color-overlay-primary' : 'color-overlay-secondary'];

  return (
    <Pressable
      // Hidden from screen readers and keyboards, which close an overlay with the back key or Escape.
      accessible={false}
      tabIndex={-1}
      {...rest}
      style={[styles.fill, color && { backgroundColor: color }, style]}
    />
  );
}

const styles = StyleSheet.create({
  fill: { ...StyleSheet.absoluteFill, cursor: 'auto' },
});
