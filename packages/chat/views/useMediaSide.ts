import { useWindowDimensions } from 'react-native';

/** Pictures and videos are squares in a conversation. */
export const useMediaSide = () => Math.min(0.65 * useWindowDimensions().width, 240);
