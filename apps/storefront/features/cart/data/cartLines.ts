import { cutText } from '@storefront/ui-kit/format/cutText';
import type { CartViewItem } from './CartView';

type Lines = readonly CartViewItem[];

const DAY = 86_400_000;

const isChanged = ({ item }: CartViewItem) => !!item.attributesChanged?.length;

/** The product is still sold, and unchanged since it was added. */
export const isAvailable = (line: CartViewItem) =>
  !isChanged(line) && !!line.item.active && !!line.item.inStock;

/** Lines whose products have changed since they were added. They belong to no other group. */
export const getChangedItems = (lines: Lines) => lines.filter(isChanged);
export const getUnchangedItems = (lines: Lines) => lines.filter(line => !isChanged(line));
/** Products that the seller made for this shopper. */
export const getCustomItems = (lines: Lines) =>
  getUnchangedItems(lines).filter(({ metadata }) => metadata?.custom);
export const getNonCustomItems = (lines: Lines) =>
  getUnchangedItems(lines).filter(({ metadata }) => !metadata?.custom);

/** `createdAt` in seconds since the epoch. */
export const isCustomItemOlderThanOneDay = (createdAt?: number) =>
  createdAt !== undefined && Date.now() - createdAt * 1000 >= DAY;

/** The first product's name, and the number of further ones. */
export function trimmedProductNames(lines: Lines, maxLength = 30) {
  const name = lines[0]?.item.name;
  if (!name) return undefined;
  const more = lines.length - 1;
  const shown = name.length >= maxLength ? `${cutText(name, maxLength)}...` : name;
  return more ? `${shown} & ${more} more item${more > 1 ? 's' : ''}` : shown;
}

export const countItemNudges = (lines: Lines) => lines.reduce((sum, { quantity }) => sum + quantity, 0);
