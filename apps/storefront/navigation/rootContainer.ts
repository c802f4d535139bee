import { createNavigationContainerRef } from '@react-navigation/native';
import { BackHandler } from 'react-native';
import type { RootRoutes } from './routes';

export const rootContainer = createNavigationContainerRef<RootRoutes>();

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
