/** The window's size and safe area at the start, so that the first screen needn't wait for a measurement. */
export { initialWindowMetrics } from 'react-native-safe-area-context';
