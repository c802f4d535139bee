import { platformOS } from '@platform/platformOS';

type BrowserApp = 'Instagram' | 'WhatsApp' | 'Facebook' | 'Webview' | 'mobile';
type OperatingSystem = 'WINDOWS' | 'ANDROID' | 'IOS' | 'UNKNOWN';

const APPS: [RegExp, BrowserApp][] = [
  [/instagram/i, 'Instagram'],
  [/whatsapp/i, 'WhatsApp'],
  [/FBAN|FBAV|FB_IAB/, 'Facebook'],
  // Android marks a web view with "wv"; on iOS a web view is a browser without "Safari" in its name.
  [/; wv\)|(iPhone|iPad|iPod)(?!.*Safari)/, 'Webview'],
];

export function appOfUserAgent(userAgent: string): BrowserApp {
  return APPS.find(([pattern]) => pattern.test(userAgent))?.[1] ?? 'mobile';
}

export function systemOfUserAgent(userAgent: string): OperatingSystem {
  // Before the others, as Windows phones also name Android and the iPhone.
  if (/windows/i.test(userAgent)) return 'WINDOWS';
  if (/android/i.test(userAgent)) return 'ANDROID';
  return /iPad|iPhone|iPod/.test(userAgent) ? 'IOS' : 'UNKNOWN';
}

let known: readonly [string, BrowserApp | ''] | undefined;

/** The browser of a web page, and the app that contains it; both empty in the phone app. */
export function getUserAgentAndApp(): readonly [userAgent: string, app: BrowserApp | ''] {
  known ??= platformOS === 'web' ? [navigator.userAgent, appOfUserAgent(navigator.userAgent)] : ['', ''];
  return known;
}

export function getMobileOperatingSystem(): OperatingSystem {
  return systemOfUserAgent(globalThis.navigator?.userAgent ?? '');
}
