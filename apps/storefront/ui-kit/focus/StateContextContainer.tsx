import { AppStateContext } from '@storefront/shell/app-state/appState';
import { useSessionState } from '@storefront/shell/useSessionState';
import { type ReactNode, use } from 'react';
import { useScreenFocus } from './useScreenFocus';

type Props = { children: ReactNode };

/**
 * Keeps a screen that is out of sight from being drawn again with each change of the app's state, as long as the
 * session lasts: the next shopper's pages begin anew, and ask for that shopper's data.
 */
export function StateContextContainer({ children }: Props) {
  const live = use(AppStateContext);
  const [held, hold] = useSessionState<typeof live>(null);
  useScreenFocus(isFocused => hold(isFocused ? null : live));
  return <AppStateContext value={held ?? live}>{children}</AppStateContext>;
}
