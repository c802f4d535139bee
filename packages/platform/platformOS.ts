import { Platform } from 'react-native';

export type PlatformOS = 'android' | 'ios' | 'web';

declare global {
  /** The phone that the browser simulates; set before the app loads. */
  var playedPlatform: PlatformOS | undefined;
}

/**
 * The platform that the apps run on. A browser that shows the phone app reports "android"; only this folder
 * and `*.web.tsx` files use the real one.
 */
export const platformOS: PlatformOS = globalThis.playedPlatform ?? (Platform.OS as PlatformOS);
