import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type ClearCartRequest = {
  storeId: string;
  /** Why the cart is in the way. */
  descriptionPrefix: string;
  /** Done once the cart is empty. */
  onClearCartCallback?: () => void;
};

const NONE: ClearCartRequest = { storeId: '', descriptionPrefix: '' };

type Handler = ClearCartRequest & {
  isOpen: boolean;
  dataHandler: (request: Partial<ClearCartRequest>) => void;
  modalViewHandler: (isOpen: boolean) => void;
};

const ClearCartModalContext = createContext<Handler>({
  ...NONE,
  isOpen: false,
  dataHandler: () => {},
  modalViewHandler: () => {},
});

/** The app's one dialog that clears a cart: give it the store and the reason, then open it. */
export const useClearCartModalHandler = () => use(ClearCartModalContext);

export function ClearCartModalContextProvider({ children }: { children: ReactNode }) {
  const [request, setRequest] = useState(NONE);
  const [isOpen, setIsOpen] = useState(false);
  const handler = useMemo(
    () => ({
      ...request,
      isOpen,
      dataHandler: (next: Partial<ClearCartRequest>) => setRequest(held => ({ ...held, ...next })),
      modalViewHandler(open: boolean) {
        setIsOpen(open);
        // A step that a cancelled dialog kept would run after a later one.
        if (!open) setRequest(NONE);
      },
    }),
    [request, isOpen],
  );
  return <ClearCartModalContext value={handler}>{children}</ClearCartModalContext>;
}
