import { PaymentProgress } from '@storefront/features/checkout/data/PaymentProgress';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useRef } from 'react';
import { PAYMENT_WARNING_TEXT } from '../../copies';

const PAYMENT_WARNING_DELAY = 1500;

/** On a web page the bank takes the place of the app, so the shopper is warned first. */
export function useDelayWithWarningToast() {
  const [showToast] = useToast();
  const isWaiting = useRef(false);

  return async (action: () => void) => {
    if (!isPlatform('web')) return action();
    if (isWaiting.current) return;
    isWaiting.current = true;
    await PaymentProgress.save();
    showToast(PAYMENT_WARNING_TEXT);
    setTimeout(() => {
      isWaiting.current = false;
      action();
    }, PAYMENT_WARNING_DELAY);
  };
}
