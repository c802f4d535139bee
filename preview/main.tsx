import type { ComponentType } from 'react';
import { AppRegistry, type RootTag } from 'react-native';

// Each root is a file of its own in the browser bundle, fetched when it is opened.
const ROOTS: Record<string, () => Promise<ComponentType>> = {
  storefront: async () => (await import('@storefront/shell/App')).App,
  fervola: async () => (await import('@fervola/shell/App')).App,
  gallery: async () => (await import('./gallery/Gallery')).Gallery,
};

async function open(name: string) {
  const Root = await (ROOTS[name] ?? ROOTS.storefront)?.();
  const rootTag = document.getElementById('root');
  if (!Root || !rootTag) return;
  AppRegistry.registerComponent(name, () => Root);
  AppRegistry.runApplication(name, { rootTag: rootTag as unknown as RootTag, initialProps: {} });
}

open(new URLSearchParams(location.search).get('app') ?? 'storefront');
