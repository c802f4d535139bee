import { Platform } from 'react-native';

export type PlatformOS = 'android' | 'ios' | 'web';

declare global {
  /** The phone that a browser plays; set before the app is loaded. */
  var playedPlatform: PlatformOS | undefined;
}

/**
 * The platform that the apps take themselves to run on. A browser that shows the phone app says "android";
 * only this folder and `*.web.tsx` files know better.
 */
export const platformOS: PlatformOS = globalThis.playedPlatform ?? (Platform.OS as PlatformOS);
