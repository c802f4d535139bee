import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useEffect, useRef } from 'react';
import { PAYMENT_WARNING_TEXT } from '../../copies';
import { usePaymentDispatch } from '../../data/PaymentContext';

const PAYMENT_WARNING_DELAY = 1500;

/** On a web page the bank takes the place of the app, so the shopper is warned first. */
export function useDelayWithWarningToast() {
  const [showToast] = useToast();
  const dispatch = usePaymentDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A shopper who leaves during the delay doesn't order.
  useEffect(() => () => clearTimeout(timer.current), []);

  return (action: () => void) => {
    if (!isPlatform('web')) return action();
    clearTimeout(timer.current);
    showToast(PAYMENT_WARNING_TEXT);
    // Blocks other payments during the delay.
    dispatch({ type: 'UPDATE_PAYMENT_PROGRESS', payload: true });
    timer.current = setTimeout(() => {
      dispatch({ type: 'UPDATE_PAYMENT_PROGRESS', payload: false });
      action();
    }, PAYMENT_WARNING_DELAY);
  };
}
