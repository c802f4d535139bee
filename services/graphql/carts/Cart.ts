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

/** A priced cart, kept until it is paid. */
export type Cart = {
  cartId: string;
  restaurantId: string;
  price: Price;
  /** Missing when the cart is a restaurant's bill. */
  purchase?: Purchase;
  /** Set once the cart is paid, so that another payment returns the same order. */
  orderId?: string;
};
