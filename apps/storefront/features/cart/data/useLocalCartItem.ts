import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import type { ItemChange } from './cartReducer';
import { CART_EVENTS } from './events';
import { getCanAddOrBookProduct } from './getCanAddOrBookProduct';
import type { AppointmentSlot, ItemForm } from './LocalCart';
import { LocalCartManager } from './LocalCartManager';
import { useLocalCart } from './useLocalCart';

type Product = {
  storeId: string;
  itemId: string;
  custom?: boolean;
  productType?: ProductRecord['productType'];
};

type Options = {
  slot?: AppointmentSlot;
  itemForm?: ItemForm;
  /**
   * Given for a product that a cart can hold only once: the press then only replaces its slot and answers.
   */
  productData?: Pick<ProductRecord, 'price' | 'discountedPrice'>;
};

/**
 * A product in its store's cart: the quantity over all variants, functions to add or remove one, and whether
 * it is there.
 */
export function useLocalCartItem({ storeId, itemId, custom = false, productType }: Product) {
  const { items } = useLocalCart(storeId);
  const lines = items.filter(({ id }) => id === itemId);
  const quantity = lines.reduce((sum, line) => sum + line.quantity, 0);

  const isInCart = (variantId?: string) =>
    variantId ? lines.some(line => line.variantId === variantId) : quantity > 0;

  function change(item: Omit<ItemChange, 'itemId'>) {
    // Read from the manager, as several presses may come before the next drawing.
    const held = LocalCartManager.getInstance().cartOf(storeId).items;
    const line = held.find(one => one.id === itemId && one.variantId === item.variantId);
    LocalCartManager.getInstance().dispatch({
      type: 'UPDATE_CART_ITEM_ACTION',
      payload: {
        storeId,
        item: {
          productType,
          custom,
          ...item,
          itemId,
          // Earlier choices and answers stay until they are replaced.
          slot: item.slot ?? line?.slot,
          itemForm: item.itemForm ?? line?.itemForm,
        },
      },
    });
  }

  function add(variantId?: string, { slot, itemForm, productData }: Options = {}, update?: boolean) {
    Analytics.clickEvent({
      category: CART_EVENTS.ITEM_ADDED,
      context: {
        productId: itemId,
        productType,
        custom,
        variantId,
        slot,
        update,
        itemQuantity: quantity,
        cartExists: items.length > 0,
      },
    });
    const isOnce =
      !!productData &&
      isInCart(variantId) &&
      !getCanAddOrBookProduct({ productId: itemId, cartItems: items, productType, ...productData }).canAdd;
    change({ variantId, slot, itemForm, increment: true, update: update ?? isOnce });
  }

  const remove = (variantId?: string, { itemForm }: Pick<Options, 'itemForm'> = {}) =>
    change({ variantId, itemForm, increment: false });

  return [quantity, add, remove, isInCart] as const;
}
