import { useSyncExternalStore } from 'react';
import type { ItemChange } from './cartReducer';
import type { LocalCart, LocalCartItem } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';

const { subscribe, cartOf, dispatch } = LocalCartManager.getInstance();

/**
 * The shopper's cart for a store; empty when nothing was ever added. With `pick` only a part of it, for
 * components that shouldn't be drawn again with each press on plus.
 */
export function useLocalCart(storeId: string): LocalCart;
export function useLocalCart<Part>(storeId: string, pick: (cart: LocalCart) => Part): Part;
export function useLocalCart(storeId: string, pick = (cart: LocalCart): unknown => cart) {
  return useSyncExternalStore(subscribe, () => pick(cartOf(storeId)));
}

const update = (storeId: string, cart: LocalCart) =>
  dispatch({ type: 'UPDATE_CART_ACTION', payload: { storeId, cart } });

// These hooks return functions that change the cart at once; the changes are sent by themselves.

/** Changes one line; the quantity 0 removes it. */
export const useUpdateItemInLocalCart = (storeId: string) => (item: ItemChange) =>
  dispatch({ type: 'UPDATE_CART_ITEM_ACTION', payload: { storeId, item } });

type Product = { storeId: string; itemId: string; custom?: boolean };

/** Removes a product's line, whatever its quantity. */
export const useLocalCartItemDelete =
  ({ storeId, itemId, custom = false }: Product) =>
  (variantId?: string) =>
    dispatch({
      type: 'UPDATE_CART_ITEM_ACTION',
      payload: { storeId, item: { itemId, quantity: 0, custom, variantId } },
    });

type BatchItem = Omit<LocalCartItem, 'id' | 'quantity' | 'slot' | 'itemForm'> & {
  itemId: string;
  quantity?: number;
};

/** Replaces the whole cart by these lines, as when an order is repeated. */
export const useUpdateBatchItemsInLocalCart = (storeId: string) => (lines: readonly BatchItem[]) =>
  update(storeId, {
    isReplacement: true,
    items: lines.map(({ itemId: id, variantId, quantity = 0, custom, productType = 'PHYSICAL' }) => ({
      id,
      variantId,
      quantity,
      custom,
      productType,
    })),
  });

export const useUpdateCartAddress = (storeId: string) => (addressId?: string) =>
  update(storeId, { ...cartOf(storeId), addressId });

/** Without a code, removes the coupon. */
export const useUpdateCartAppliedCoupon = (storeId: string) => (appliedCoupon?: string) =>
  update(storeId, { ...cartOf(storeId), appliedCoupon });
