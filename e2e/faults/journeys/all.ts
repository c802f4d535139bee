import type { Journey } from '../Journey.ts';
import { ACCOUNT_PAGES } from './account.ts';
import { ADDRESSES } from './addresses.ts';
import { CARTS } from './carts.ts';
import { CHATS } from './chat.ts';
import { CHECKOUT } from './checkout.ts';
import { DINING_OUT } from './diningOut.ts';
import { DINING_PAYMENTS } from './diningPayments.ts';
import { HOME } from './home.ts';
import { LINKS } from './links.ts';
import { LOGIN } from './login.ts';
import { ORDERS } from './orders.ts';
import { PAYMENTS } from './payments.ts';
import { PRODUCTS } from './products.ts';
import { SEARCH } from './search.ts';
import { STORES } from './stores.ts';

export const JOURNEYS: readonly Journey[] = [
  ...HOME,
  ...STORES,
  ...PRODUCTS,
  ...SEARCH,
  ...ORDERS,
  ...PAYMENTS,
  ...LOGIN,
  ...ACCOUNT_PAGES,
  ...ADDRESSES,
  ...CARTS,
  ...CHECKOUT,
  ...CHATS,
  ...LINKS,
  ...DINING_OUT,
  ...DINING_PAYMENTS,
];
