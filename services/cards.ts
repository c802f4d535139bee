import { Hono } from 'hono';
import type { Services } from './worlds.ts';

/** Networks by the first digits of their cards; the first match counts. */
const NETWORKS: [start: RegExp, brand: string][] = [
  [/^4/, 'VISA'],
  [/^(5[1-5]|2[2-7])/, 'MASTERCARD'],
  [/^3[47]/, 'AMEX'],
  [/^3[068]/, 'DINERS'],
  [/^6011/, 'DISCOVER'],
  [/^(508|60|65|81|82)/, 'RUPAY'],
];

export const brandOf = (bin: string) => NETWORKS.find(([start]) => start.test(bin))?.[1];

/** Returns a card's details by its first six digits. */
export const cards = new Hono<Services>();

cards.get('/cardbins/:bin', c => {
  const brand = brandOf(c.req.param('bin'));
  return c.json(brand ? { brand } : { error_code: 'invalid_bin', error_message: 'No such card' });
});
