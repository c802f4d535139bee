import type { DealCategory, Voucher } from '../deals/catalogue.ts';
import type { Price } from './price.ts';

export type Purchase = {
  category: DealCategory;
  title: string;
  date: string;
  clock: string;
  guests: number;
  vouchers?: { voucher: Voucher; count: number }[];
};

/** A priced cart; it waits here until it is paid. */
export type Cart = {
  cartId: string;
  restaurantId: string;
  price: Price;
  /** Absent when a restaurant's bill is paid. */
  purchase?: Purchase;
  /** Set once it is paid: paying again gives the same order. */
  orderId?: string;
};
