import { Platform } from 'react-native';

export type PlatformOS = 'android' | 'ios' | 'web';

/**
 * The platform that the apps take themselves to run on. A browser that shows the phone app says "android";
 * only this folder and `*.web.tsx` files know better.
 */
export const platformOS: PlatformOS =
  Platform.OS === 'web'
    ? process.env.EXPO_PUBLIC_PLATFORM === 'web'
      ? 'web'
      : 'android'
    : (Platform.OS as PlatformOS);
