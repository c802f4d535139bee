import { DeactivateContextOnBlur } from '@platform/DeactivateContextOnBlur';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import type { ReactNode } from 'react';

type Props = { children: ReactNode };

/** Keeps a screen that is out of sight from being drawn again with each change of the app's state. */
export function StateContextContainer({ children }: Props) {
  return <DeactivateContextOnBlur Context={AppStateContext}>{children}</DeactivateContextOnBlur>;
}
