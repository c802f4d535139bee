import { useMemo } from 'react';
import { usePaymentSelector } from './PaymentContext';
import type { Bank, PaymentGroup } from './paymentMethods';

const MOST_POPULAR = 3;

/** The first few popular banks, and all others in the server's order. */
function splitBanks(groups: readonly PaymentGroup[]) {
  const banks = groups.find(group => group.groupName === 'NETBANKING')?.paymentMethods ?? [];
  const popularBanks = banks.filter(({ popular }) => popular).slice(0, MOST_POPULAR);
  return { popularBanks, allBanks: banks.filter(bank => !popularBanks.includes(bank)) };
}

export function useNetBankingBanks(): { popularBanks: Bank[]; allBanks: Bank[] } {
  const groups = usePaymentSelector(({ paymentMethods }) => paymentMethods.paymentGroup);
  return useMemo(() => splitBanks(groups), [groups]);
}

/** The selected bank, if it is one of the others. */
export function useOtherBankSelectedName(): string {
  const { allBanks } = useNetBankingBanks();
  const { category, type, value } = usePaymentSelector(({ selectedPaymentMethod }) => selectedPaymentMethod);
  const isNewBank = category === 'NEW' && type === 'NETBANKING';
  const bank = isNewBank ? allBanks.find(({ bankCode }) => bankCode === value) : undefined;
  return bank?.bankName || bank?.name || 'Other Banks';
}
