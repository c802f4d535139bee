import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The last measured size of the view that gets the returned handler. */
export function useLayout() {
  const [layout, setLayout] = useState({ height: 0, width: 0, measured: false });

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const { height, width } = nativeEvent.layout;
    setLayout(last =>
      last.height === height && last.width === width ? last : { height, width, measured: true },
    );
  }, []);

  return [layout, onLayout] as const;
}
