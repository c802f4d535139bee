import { isSame } from '@platform/isSame';
import { isSameLine, type KnownCart, type LocalCart, type LocalCartItem } from './LocalCart';

const lineIn = ({ items }: Pick<LocalCart, 'items'>, line: LocalCartItem) =>
  items.find(other => isSameLine(other, line));

const saysSame = (one: LocalCartItem | undefined, other: LocalCartItem | undefined) =>
  one?.quantity === other?.quantity && isSame([one?.slot, one?.itemForm], [other?.slot, other?.itemForm]);

/** Whether the server would give the same answer to both carts. */
export const compareLocalCart = (one: LocalCart, other: LocalCart) =>
  one.items.length === other.items.length &&
  one.items.every(line => saysSame(line, lineIn(other, line))) &&
  one.addressId === other.addressId &&
  one.appliedCoupon === other.appliedCoupon &&
  isSame([one.guestDetails, one.userDetails], [other.guestDetails, other.userDetails]);

function mergeLine(base?: LocalCartItem, local?: LocalCartItem, server?: LocalCartItem) {
  if (saysSame(base, local)) return server;
  const [before = 0, now = 0, there = 0] = [base?.quantity, local?.quantity, server?.quantity];
  let quantity = now;
  if (now === before) quantity = there;
  // Both sides changed in the same direction. Adding up both changes would count one twice if its answer was
  // lost.
  else if (now > before && there > before) quantity = Math.max(now, there);
  else if (now < before && there < before) quantity = Math.min(now, there);
  return quantity > 0 ? ({ ...server, ...local, quantity } as LocalCartItem) : undefined;
}

/** All products in a cart are of one type, and an appointment is always alone. */
function isOneCart(items: readonly LocalCartItem[]) {
  const kinds = new Set(items.map(({ productType = 'PHYSICAL' }) => productType));
  return kinds.size < 2 && !(kinds.has('APPOINTMENT') && items.length > 1);
}

/**
 * The server's cart with the shopper's changes, which are the differences between `local` and `base`, the
 * cart that it came from. Changes that the server already has are not applied twice.
 */
export function mergeCarts(base: KnownCart & LocalCart, local: LocalCart, server: LocalCart): LocalCart {
  const { told = base } = base;
  const lines = [...server.items, ...local.items.filter(line => !lineIn(server, line))];
  const items = lines.flatMap(line => {
    const held = lineIn(server, line);
    const isTold = saysSame(lineIn(told, line), held);
    return mergeLine(lineIn(isTold ? told : base, line), lineIn(local, line), held) ?? [];
  });
  const latest = <Field extends keyof LocalCart>(field: Field, from: LocalCart = base) =>
    (local[field] === from[field] ? server : local)[field];
  const isServers = items.every(line => server.items.includes(line));
  return {
    // When the two carts can't be combined, the phone's cart counts.
    items: isServers || isOneCart(items) ? items : local.items,
    addressId: latest('addressId'),
    appliedCoupon: latest('appliedCoupon', told.appliedCoupon === server.appliedCoupon ? told : base),
    guestDetails: latest('guestDetails'),
    userDetails: latest('userDetails'),
  };
}

/** Whether a line that this phone had never seen had to give way to those of another kind. */
export const leavesOutNews = (merged: LocalCart, base: KnownCart, server: LocalCart) =>
  server.items.some(line => ![merged, base, base.told ?? base].some(cart => lineIn(cart, line)));
