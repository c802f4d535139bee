import { getDeliveryFeeTooltipCharge } from './getDeliveryFeeTooltipCharge';

const cases = [
  { fee: { type: 'FREE_DELIVERY_TYPE' }, rows: [['Free delivery', '₹0']] },
  { fee: { type: 'FLAT_RATE_DELIVERY_TYPE', finalValue: 40.5 }, rows: [['Fixed delivery fee', '₹40.50']] },
  {
    fee: { type: 'FREE_DELIVERY_ABOVE_BASE_AMOUNT_TYPE', baseAmount: 499, baseCharges: 40 },
    rows: [
      ['Delivery charges below ₹499', '₹40'],
      ['Delivery charges above ₹499', '₹0'],
    ],
  },
  {
    fee: {
      type: 'PER_KM_DELIVERY_TYPE',
      baseChargesApplicable: true,
      baseKm: 3,
      baseCharges: 30,
      perKmCharges: 8,
    },
    rows: [
      ['Base fare(first 3kms)', '₹30'],
      ['Fee per km', '₹8'],
    ],
  },
  { fee: { type: 'PER_KM_DELIVERY_TYPE', perKmCharges: 8 }, rows: [['Delivery charge per km', '₹8']] },
  { fee: { type: 'BY_BALLOON' }, rows: undefined },
];

it.each(cases)('$fee.type', ({ fee, rows }) => {
  expect(getDeliveryFeeTooltipCharge(fee)?.map(({ left, right }) => [left, right])).toEqual(rows);
});
