import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** A view's measured size, and the handler for its `onLayout`. */
export function useComponentSize() {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setSize({ width, height });
  }, []);
  return [size, onLayout] as const;
}
