import { Platform } from 'react-native';

/** For `useNativeDriver`: a browser has no native driver, and would warn. */
export const NATIVE_DRIVER = Platform.OS !== 'web';
