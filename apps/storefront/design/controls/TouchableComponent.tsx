import { Pressable, type PressableProps } from 'react-native';
import { useLayout } from '../layout/useLayout';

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

/** What a finger hits with ease. */
const TOUCH_SIZE = 40;

/** The growth of a touch area that makes up for a low view, with the handler that measures the view. */
function useDefaultHitSlop() {
  const [{ height, measured }, onLayout] = useLayout();
  return [measured ? Math.max(TOUCH_SIZE - height, 0) : 0, onLayout] as const;
}
