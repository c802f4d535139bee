import type { Charge, DeliveryFee } from '../data/CartView';

// A charge of a cart; one of an order may lack some fields.

export type BilledCharge = Partial<Omit<Charge, 'subCharges'>> & {
  subCharges?: { name?: string; finalValue?: number }[];
};

export type BilledDelivery = Omit<DeliveryFee, 'type'> & { type?: string };
