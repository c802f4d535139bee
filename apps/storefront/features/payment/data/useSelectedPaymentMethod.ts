import { usePaymentSelector } from './PaymentContext';
import type { SelectedPaymentMethod } from './PaymentState';

type Method = Pick<SelectedPaymentMethod, 'category' | 'type' | 'value' | 'cardId'>;

/** Whether the shopper has selected this method. */
export const useSelectedPaymentMethod = ({ category, type, value, cardId }: Method) =>
  usePaymentSelector(
    ({ selectedPaymentMethod: selected }) =>
      selected.category === category &&
      selected.type === type &&
      selected.value === value &&
      selected.cardId === cardId,
  );
