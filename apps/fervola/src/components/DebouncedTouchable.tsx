import { debounce } from '@fervola/shell/utilities/debounce';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, TouchableOpacity, type TouchableOpacityProps } from 'react-native';

const PAUSE = 300;

/** Ignores presses that quickly follow another. */
export function DebouncedTouchable({ onPress, ...rest }: TouchableOpacityProps) {
  const latest = useRef(onPress);
  latest.current = onPress;
  const [press] = useState(() =>
    debounce((event: GestureResponderEvent) => latest.current?.(event), PAUSE, true),
  );
  return <TouchableOpacity {...rest} onPress={press} />;
}
