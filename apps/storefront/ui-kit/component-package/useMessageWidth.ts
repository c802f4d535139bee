import { useWindowDimensions } from 'react-native';
import { useIsDesktopWeb } from '../hooks/useIsDesktop';

export const MIN_MSG_WIDTH = 240;

/** The width of a card in a conversation. */
export function useMessageWidth() {
  const { width } = useWindowDimensions();
  return useIsDesktopWeb() ? MIN_MSG_WIDTH : 0.7 * width;
}
