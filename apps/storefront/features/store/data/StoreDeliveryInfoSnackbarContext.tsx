import type { DeliveryInfo } from '@storefront/features/orders/data/fetchDeliveryInfo';
import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type SnackbarState = {
  isOpen: boolean;
  open: () => void;
  close: () => void;
  /** The latest answer about the delivery. */
  deliveryInfo: DeliveryInfo | null;
  setDeliveryInfo: (deliveryInfo: DeliveryInfo | null) => void;
};

/** One for each open store. */
export const StoreDeliveryInfoSnackbarContext = createContext<SnackbarState | null>(null);

export function StoreDeliveryInfoSnackbarContextProvider({ children }: { children?: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const [deliveryInfo, setDeliveryInfo] = useState<DeliveryInfo | null>(null);
  const state = useMemo(
    () => ({
      isOpen,
      open: () => setIsOpen(true),
      close: () => setIsOpen(false),
      deliveryInfo,
      setDeliveryInfo,
    }),
    [isOpen, deliveryInfo],
  );
  return <StoreDeliveryInfoSnackbarContext value={state}>{children}</StoreDeliveryInfoSnackbarContext>;
}

/**
 * The delivery notice: whether it is open, and the answer that it shows. Outside of a store there is neither.
 */
export function useStoreDeliveryInfoSnackbarHandler() {
  const notice = use(StoreDeliveryInfoSnackbarContext);
  return {
    isOpen: notice?.isOpen ?? false,
    handler: (open: boolean) => (open ? notice?.open() : notice?.close()),
    deliveryInfo: notice?.deliveryInfo,
    setDeliveryInfo: notice?.setDeliveryInfo,
  };
}
