const FULL_REFUND = 'Full refund if you cancel it before the order is accepted by us';

export const CANCELLATION_POLICIES = [
  `${FULL_REFUND}. For any queries on cancellations reach out to us via chat`,
];

export const BOOKING_CANCELLATION_POLICIES = [
  FULL_REFUND,
  'For any queries on cancellations reach out to us via chat',
];

export const PLAN_CANCELLATION_POLICIES = [
  FULL_REFUND,
  'For any queries on cancellations reach to us via chat',
];

export const DIGITAL_CANCELLATION_POLICIES = [
  'Order once placed cannot be canceled',
  'If facing download issues post successful payment reach out to us via chat',
];
