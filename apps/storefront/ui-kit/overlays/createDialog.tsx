import { createListeners } from '@platform/createListeners';
import { OuterScreenContext, type Screen, useScreen } from '@platform/useIsInFront';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { type ComponentType, useCallback, useSyncExternalStore } from 'react';

/** Returns whether the dialog was still open: after that, a pending answer no longer counts. */
type Close = () => boolean;

type Opened<Request> = { id: number; request: Request; screen: Screen; close: Close };

type AppDialog<Request> = {
  read: () => Opened<Request> | null;
  subscribe: (listener: () => void) => () => void;
  open: (request: Request, screen: Screen) => void;
  close: () => void;
};

/**
 * A dialog that any screen can open, and that the app draws once. It stores the request for which it was
 * opened. It closes when the screen that opened it is left or covered, and when the session ends.
 */
export function createDialog<Request extends object>(): AppDialog<Request> {
  let opened: Opened<Request> | null = null;
  let count = 0;
  let unfollow = () => {};
  const { subscribe, tell } = createListeners();

  function show(next: typeof opened) {
    unfollow();
    unfollow = next ? next.screen.follow(() => next.screen.isInFront() || next.close()) : () => {};
    opened = next;
    tell();
  }
  const close = () => show(null);
  endsWithSession(close);

  return {
    read: () => opened,
    subscribe,
    open(request, screen) {
      // A late answer may try to open it when the shopper is on another screen.
      if (!screen.isInFront()) return;
      if (JSON.stringify(opened?.request) === JSON.stringify(request)) return;
      const id = ++count;
      const closeThis = () => {
        // By now the dialog may be open for another request.
        if (opened?.id !== id) return false;
        close();
        return true;
      };
      show({ id, request, screen, close: closeThis });
    },
    close,
  };
}

/** Returns a function that opens the dialog for the surrounding screen. */
export function useOpenDialog<Request>({ open }: AppDialog<Request>) {
  const screen = useScreen();
  return useCallback((request: Request) => open(request, screen), [open, screen]);
}

const useOpened = <Request,>({ subscribe, read }: AppDialog<Request>) =>
  useSyncExternalStore(subscribe, read, read);

export const useIsDialogOpen = <Request,>(dialog: AppDialog<Request>) => useOpened(dialog) !== null;

type OutletProps<Request> = {
  of: AppDialog<Request>;
  Dialog: ComponentType<Request & { close: Close }>;
};

/** Draws a dialog while it is open. */
export function DialogOutlet<Request>({ of, Dialog }: OutletProps<Request>) {
  const opened = useOpened(of);
  if (!opened) return null;
  const { id, request, screen, close } = opened;
  return (
    <OuterScreenContext value={screen}>
      <Dialog key={id} {...request} close={close} />
    </OuterScreenContext>
  );
}
