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

/** The cart's bill and the making of orders read the payment outside of one, too: there it is one that hasn't begun. */
export const PaymentStateContext = createContext<PaymentState>(getInitialPaymentState());
export const PaymentDispatchContext = createContext<(action: PaymentAction) => void>(() => {});

type PaymentRun = {
  /** The state as it is at the call; a second press comes before the first one's is drawn. */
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
  // The next shopper must not pay with this one's card.
  useEffect(() => endsWithSession(forget), [forget]);

  return { state, dispatch, run };
}

/** Holds one payment for all its screens. */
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
