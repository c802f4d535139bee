import { STRING_LABELS } from '../stringLabels';

type Element = { text?: string | null };
type BillRow = { id?: string | null; leftElement?: Element | null; rightElement?: Element | null };

/** A bill row's label; for the amount to pay, with markup that says how it was rounded. */
export function getBillLeftText(row: BillRow, label: string, roundedOffNote?: string | null) {
  if (row.leftElement?.text) return row.leftElement.text;
  if (row.id !== 'billToPay') return '';
  return label === STRING_LABELS.PAYMENT_BILL_TO_PAY ? `${label} <em>${roundedOffNote ?? ''}</em>` : label;
}

export function getBillRightText(row: BillRow, amount?: number | string | null) {
  if (row.rightElement?.text) return row.rightElement.text;
  return row.id === 'billAmount' && amount ? `${STRING_LABELS.INR_CURRENCY_SYMBOL}${amount}` : '';
}
