import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export function useComponentHeight() {
  const [dropDownHeight, setDropDownHeight] = useState(0);
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setDropDownHeight(nativeEvent.layout.height),
    [],
  );
  return { dropDownHeight, onLayout };
}
