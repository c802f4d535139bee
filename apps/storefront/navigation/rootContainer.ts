import { createNavigationContainerRef, useNavigationContainerRef } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackHandler } from 'react-native';
import type { RootRoutes } from './routes';

/** The root stack in front. */
export const rootContainer = createNavigationContainerRef<RootRoutes>();

const standing: (typeof rootContainer)[] = [];

/**
 * Gives each opening of the storefront a container of its own: the host may open it above itself, and ends an
 * older opening only once a newer one stands.
 */
export function useRootContainer() {
  const container = useNavigationContainerRef<RootRoutes>();
  useLayoutEffect(() => {
    standing.push(container);
    rootContainer.current = container;
    return () => {
      standing.splice(standing.indexOf(container), 1);
      rootContainer.current = standing.at(-1) ?? null;
    };
  }, [container]);
  return container;
}

/** With the route that holds them, which is all that is known until they stand. */
const MAIN_TABS = ['DorivHome', 'Explore', 'Chat', 'Carts'];

/** Handles the phone's back key on the root stack; returns true when it was used. */
export function goBackAtRoot(): boolean {
  if (!rootContainer.isReady()) return false;
  if (MAIN_TABS.includes(rootContainer.getCurrentRoute()?.name ?? '')) BackHandler.exitApp();
  else if (rootContainer.canGoBack()) rootContainer.goBack();
  else rootContainer.reset({ index: 0, routes: [{ name: 'DorivHome' }] });
  return true;
}
