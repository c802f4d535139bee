/**
 * Moves the app to the background or back: React Native Web treats a hidden page as an app in the background.
 */
export function setInBackground(isInBackground: boolean) {
  Object.defineProperty(document, 'visibilityState', {
    configurable: true,
    get: () => (isInBackground ? 'hidden' : 'visible'),
  });
  document.dispatchEvent(new Event('visibilitychange'));
}

export const isInBackground = () => document.visibilityState === 'hidden';
