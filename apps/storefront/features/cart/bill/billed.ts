import type { Charge, DeliveryFee } from '../data/CartView';

// As a cart tells them, or an order that was made of one and knows less.

export type BilledCharge = Partial<Omit<Charge, 'subCharges'>> & {
  subCharges?: { name?: string; finalValue?: number }[];
};

export type BilledDelivery = Omit<DeliveryFee, 'type'> & { type?: string };
