import type { OrderAddress } from '../data/Order';

/** "Indiranagar, Bengaluru", or the known part of it. */
export const placeName = ({ locality, city }: OrderAddress = {}) =>
  [locality, city].filter(Boolean).join(', ');
