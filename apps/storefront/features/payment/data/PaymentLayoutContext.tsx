import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, use, useMemo, useState } from 'react';

type Layout = { left: number; width: number };

const NONE: Layout = { left: 0, width: 0 };

export const PaymentLayoutStateContext = createContext<{
  layout: Layout;
  updateLayout: (layout: Partial<Layout>) => void;
}>({ layout: NONE, updateLayout: () => {} });

/** The position of the column of methods on a wide page, with which the bar below is aligned. */
export function PaymentLayoutContextProvider({ children }: { children: ReactNode }) {
  const [layout, setLayout] = useState(NONE);
  const state = useMemo(
    () => ({
      layout,
      updateLayout({ left, width }: Partial<Layout>) {
        if (left !== undefined && width !== undefined) setLayout({ left, width });
      },
    }),
    [layout],
  );
  return <PaymentLayoutStateContext value={state}>{children}</PaymentLayoutStateContext>;
}

export const usePaymentLayoutUpdates = () => use(PaymentLayoutStateContext);
