import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useMemo, useState } from 'react';

/** The server's answer on whether and when the store delivers to the shopper. */
export type DeliveryInfo = {
  serviceabilityType?: string;
  deliveryEta?: { min?: number; max?: number; unit?: string } | null;
};

type SnackbarState = {
  isOpen: boolean;
  open: () => void;
  close: () => void;
  /** The last one. */
  deliveryInfo: DeliveryInfo | null;
  setDeliveryInfo: (deliveryInfo: DeliveryInfo | null) => void;
};

/** Each open store has its own. */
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
