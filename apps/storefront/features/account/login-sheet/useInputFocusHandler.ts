import { useCallback, useState } from 'react';

export function useInputFocusHandler() {
  const [isFocused, setIsFocused] = useState(false);
  const handleInputFocus = useCallback(() => setIsFocused(true), []);
  const handleInputBlur = useCallback(() => setIsFocused(false), []);
  return { isFocused, handleInputFocus, handleInputBlur };
}
