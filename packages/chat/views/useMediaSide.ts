import { useWindowDimensions } from 'react-native';

/** The side of the square in which a conversation shows pictures and videos. */
export const useMediaSide = () => Math.min(0.65 * useWindowDimensions().width, 240);
