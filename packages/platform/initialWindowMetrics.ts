/** The window and its safe area as the app starts, so that nothing has to be measured before the first screen. */
export { initialWindowMetrics } from 'react-native-safe-area-context';
