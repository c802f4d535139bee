import { inRupees } from './BillItem';
import type { BilledDelivery } from './billed';

/** A label, and an amount as it is shown. */
export type TooltipRow = { left: string; right: string };

/** The parts of a delivery fee; undefined for an unknown kind. */
export function getDeliveryFeeTooltipCharge(fee: BilledDelivery): TooltipRow[] | undefined {
  const { finalValue = 0, baseAmount = 0, baseCharges = 0, baseKm = 0, perKmCharges = 0 } = fee;
  switch (fee.type) {
    case 'FREE_DELIVERY_TYPE':
      return [{ left: 'Free delivery', right: inRupees(finalValue) }];
    case 'FLAT_RATE_DELIVERY_TYPE':
      return [{ left: 'Fixed delivery fee', right: inRupees(finalValue) }];
    case 'FREE_DELIVERY_ABOVE_BASE_AMOUNT_TYPE':
      return [
        { left: `Delivery charges below ${inRupees(baseAmount)}`, right: inRupees(baseCharges) },
        { left: `Delivery charges above ${inRupees(baseAmount)}`, right: inRupees(0) },
      ];
    case 'PER_KM_DELIVERY_TYPE':
      return fee.baseChargesApplicable
        ? [
            { left: `Base fare(first ${baseKm}kms)`, right: inRupees(baseCharges) },
            { left: 'Fee per km', right: inRupees(perKmCharges) },
          ]
        : [{ left: 'Delivery charge per km', right: inRupees(perKmCharges) }];
  }
}
