import { Pressable, type PressableProps } from 'react-native';
import { useLayout } from '../layout/useLayout';

/** A pressable whose touch area is large enough for a finger. */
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

/** The least height that a finger hits with ease. */
const TOUCH_SIZE = 40;

/** The hit slop that makes up for a low view, and the handler that measures the view. */
function useDefaultHitSlop() {
  const [{ height, measured }, onLayout] = useLayout();
  return [measured ? Math.max(TOUCH_SIZE - height, 0) : 0, onLayout] as const;
}
