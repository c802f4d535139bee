import type { CartView } from './CartView';
import { isSameLine, type LocalCart, type LocalCartItem } from './LocalCart';

type Kept = Pick<LocalCart, 'addressId' | 'guestDetails' | 'userDetails'>;

/** The phone's cart after an answer of the server, which knows nothing of the shopper's details. */
export function buildLocalCartFromCartView({ cartViewData: view }: CartView, kept: Kept): LocalCart {
  const { addressId, guestDetails, userDetails } = kept;
  return {
    addressId: addressId && addressId === view?.serviceableAddressId ? addressId : undefined,
    items: (view?.cartItems ?? []).map(({ item, quantity, metadata, slot, itemForm }) => ({
      id: item.id,
      quantity,
      variantId: item.variantId,
      custom: metadata?.custom ?? false,
      slot,
      itemForm,
      productType: item.productType,
    })),
    appliedCoupon: view?.appliedCoupon?.code,
    guestDetails,
    userDetails,
  };
}

const lineIn = (items: readonly LocalCartItem[], line: LocalCartItem) =>
  items.find(other => isSameLine(other, line));

/** The server's lines with all that the shopper has changed on the phone since `base`. */
export function mergeLines(
  base: readonly LocalCartItem[],
  local: readonly LocalCartItem[],
  server: readonly LocalCartItem[],
): LocalCartItem[] {
  const added = local.filter(line => !lineIn(server, line));
  return [...server, ...added].flatMap(line => {
    const before = lineIn(base, line);
    const now = lineIn(local, line);
    if (now === before) return lineIn(server, line) ? [line] : [];
    const quantity = (lineIn(server, line)?.quantity ?? 0) + (now?.quantity ?? 0) - (before?.quantity ?? 0);
    return quantity > 0 ? [{ ...line, ...now, quantity }] : [];
  });
}
