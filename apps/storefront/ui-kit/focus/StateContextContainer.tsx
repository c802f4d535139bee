import { DeactivateContextOnBlur } from '@platform/DeactivateContextOnBlur';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { endsWithSession } from '@storefront/shell/shopperSession';
import type { ReactNode } from 'react';

type Props = { children: ReactNode };

/**
 * Keeps a screen that is out of sight from being drawn again with each change of the app's state, as long as the
 * session lasts: the next shopper's pages begin anew, and ask for that shopper's data.
 */
export const StateContextContainer = ({ children }: Props) => (
  <DeactivateContextOnBlur Context={AppStateContext} endsWith={endsWithSession}>
    {children}
  </DeactivateContextOnBlur>
);
