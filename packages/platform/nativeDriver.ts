import { Platform } from 'react-native';

/** For `useNativeDriver`: a browser has no native driver and warns when one is asked for. */
export const NATIVE_DRIVER = Platform.OS !== 'web';
