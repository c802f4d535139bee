/** Leaves the app or returns to it: React Native Web takes a hidden page for an app in the background. */
export function setInBackground(isInBackground: boolean) {
  Object.defineProperty(document, 'visibilityState', {
    configurable: true,
    get: () => (isInBackground ? 'hidden' : 'visible'),
  });
  document.dispatchEvent(new Event('visibilitychange'));
}

export const isInBackground = () => document.visibilityState === 'hidden';
