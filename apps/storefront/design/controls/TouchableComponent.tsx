import { Pressable, type PressableProps } from 'react-native';
import { useDefaultHitSlop } from './useDefaultHitSlop';

/** A plain pressable whose touch area is never too low for a finger. */
export function TouchableComponent({ onLayout, ...rest }: PressableProps) {
  const [hitSlop, measure] = useDefaultHitSlop();
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={hitSlop}
      {...rest}
      onLayout={event => {
        measure(event);
        onLayout?.(event);
      }}
    />
  );
}
