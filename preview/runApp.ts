import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';
import { fontsLoaded } from './fonts';
import { ask } from './host/ask';
import { ROOT_PROPS } from './host/rootProps';
import { type PreviewApp, settings } from './settings';

// Each root is a separate file of the browser bundle, loaded when it is opened.
const ROOTS: Record<PreviewApp, () => Promise<ComponentType>> = {
  storefront: async () => (await import('@storefront/app/App')).App,
  fervola: async () => (await import('@fervola/app/FervolaApp')).FervolaApp,
  gallery: async () => (await import('./gallery/Gallery')).Gallery,
  // The root checks its own props.
  store: async () => (await import('@storefront/app/SingleStoreApp')).SingleStoreApp as ComponentType,
};

let running: { unmount(): void } | null = null;

export const isAppOpen = () => running !== null;

export async function openApp() {
  const [Root] = await Promise.all([ROOTS[settings.app](), fontsLoaded]);
  const rootTag = document.getElementById('root');
  if (running || !rootTag) return;
  AppRegistry.registerComponent(settings.app, () => Root);
  // React Native Web returns React's root, which its types don't include.
  running = AppRegistry.runApplication(settings.app, {
    rootTag: rootTag as unknown as RootTag,
    initialProps: ROOT_PROPS[settings.app](),
  }) as unknown as typeof running;
}

/** Closes the app's screen; its modules stay loaded, as in the host's process. */
export async function closeApp() {
  if (!running) return;
  const closed = running;
  running = null;
  // Later, as the app may still be handling the press that closes it; but before it can be opened again.
  await new Promise(resolve => setTimeout(resolve));
  closed.unmount();
  await ask('You left the app', 'The host shows its own home again.', {}, 'Open the app again');
  openApp();
}
