import type { OrderAddress } from '../data/Order';

/** "Indiranagar, Bengaluru", as far as that is known. */
export const placeName = ({ locality, city }: OrderAddress = {}) =>
  [locality, city].filter(Boolean).join(', ');
