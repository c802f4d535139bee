import { useWindowDimensions } from 'react-native';

/** The list's margins and the bubble's padding. */
const AROUND = 56;
const LARGEST = 320;

/** The room that a wide card has in a conversation. */
export const useCardWidth = () => Math.min(0.85 * (useWindowDimensions().width - AROUND), LARGEST);
