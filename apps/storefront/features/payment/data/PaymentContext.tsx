import { createContext } from '@storefront/shell/createContext';
import { endsWithSession } from '@storefront/shell/shopperSession';
import { type ReactNode, use, useEffect, useState } from 'react';
import { PaymentLayoutContextProvider } from './PaymentLayoutContext';
import {
  getInitialPaymentState,
  type PaymentAction,
  type PaymentState,
  paymentReducer,
} from './PaymentState';

/** The default serves the cart's bill and the ordering outside of a payment, as one that hasn't begun. */
export const PaymentStateContext = createContext<PaymentState>(getInitialPaymentState());
export const PaymentDispatchContext = createContext<(action: PaymentAction) => void>(() => {});

type PaymentRun = {
  /** Returns the current state, as a second press may come before the first one's change is drawn. */
  read: () => PaymentState;
};

const PaymentRunContext = createContext<PaymentRun>({ read: getInitialPaymentState });

export function usePaymentReducer() {
  const [state, setState] = useState(getInitialPaymentState);
  const [{ run, dispatch, forget }] = useState(() => {
    let latest = state;
    const show = (next: PaymentState) => {
      latest = next;
      setState(next);
    };
    return {
      run: { read: () => latest },
      dispatch: (action: PaymentAction) => show(paymentReducer(latest, action)),
      forget: () => show(getInitialPaymentState()),
    };
  });
  // The next shopper must not pay with the last one's card.
  useEffect(() => endsWithSession(forget), [forget]);

  return { state, dispatch, run };
}

/** Provides the state of one payment to all its screens. */
export function PaymentContextProvider({ children }: { children: ReactNode }) {
  const { state, dispatch, run } = usePaymentReducer();
  return (
    <PaymentLayoutContextProvider>
      <PaymentStateContext value={state}>
        <PaymentDispatchContext value={dispatch}>
          <PaymentRunContext value={run}>{children}</PaymentRunContext>
        </PaymentDispatchContext>
      </PaymentStateContext>
    </PaymentLayoutContextProvider>
  );
}

export const usePaymentSelector = <Selected,>(selector: (state: PaymentState) => Selected) =>
  selector(use(PaymentStateContext));
export const usePaymentDispatch = () => use(PaymentDispatchContext);
export const usePaymentRun = () => use(PaymentRunContext);
