import { dataOf } from '@storefront/shell/api/dataOf';
import { CartListEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';
import { readRecords } from '@storefront/shell/api/readRecords';
import { appendNew } from '@storefront/shell/dataCache/appendNew';
import { defineChange } from '@storefront/shell/dataCache/defineChange';
import { defineEndpoint, type Endpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';
import { Session } from '@storefront/shell/Session';
import { CART_API_ERRORS, clearCartApi } from './CartView';
import { LocalCartManager } from './LocalCartManager';

export type SavedProduct = {
  id: string;
  name: string;
  quantity: number;
  price?: number;
  discountedPrice?: number;
  discountPercent?: number;
  isAvailable?: boolean;
  imgId?: string;
  mediaId?: string;
  /** The seller made it for this shopper. */
  isCustom?: boolean;
  variantOptionValues?: string[];
};

/** A cart that the server keeps for the shopper. */
export type CartListItem = {
  cartId: string;
  store: { id: string; name: string; slug: string; badges?: { badgeType: string }[]; imgId?: string };
  products: SavedProduct[];
  /** Seconds since the epoch. */
  updatedAt?: number;
};

export const CartListItemEntity = new Entity<CartListItem>({
  name: 'CartListItem',
  id: ({ cartId }) => cartId,
});

/** A guest's carts are the phone's. The server may still list one that has gone to an account since. */
const isHeld = (storeId: string) =>
  !Session.getInstance().isGuest() || LocalCartManager.getInstance().cartOf(storeId).items.length > 0;

type Page = { cursor?: string; pageSize?: number };
type CartPage = { carts: CartListItem[] /** Empty on the last page. */; nextPageCursor: string };

export async function fetchAllCartsApi({ cursor = '', pageSize = 10 }: Page): Promise<CartPage> {
  const response = await getApiClient().get<Partial<CartPage>>({
    endpoint: CartListEndpoint,
    queryParams: { lastPageCursor: cursor, pageSize: String(pageSize) },
  });
  const { carts, nextPageCursor = '' } = dataOf(response, CART_API_ERRORS.FETCH_LIST);
  return {
    nextPageCursor,
    carts: readRecords(carts, ({ cartId, store }) => store?.id && isHeld(store.id) && cartId).map(cart => ({
      ...cart,
      products: readRecords(
        cart.products,
        ({ id, variantOptionValues }) => id && `${id} ${variantOptionValues}`,
      ),
    })),
  };
}

type ListParams = Page & {
  /** Separates lists that show the same carts. */
  type: string;
};

/** The shopper's saved carts; further pages are appended to the first. */
export const CartList: Endpoint<[ListParams], CartPage> = defineEndpoint({
  name: 'CartList',
  fetch: (params: ListParams) => fetchAllCartsApi(params),
  shape: { carts: [CartListItemEntity] },
  rewrites: (page, { type, cursor }) =>
    cursor
      ? [
          rewrite(CartList({ type }), held => ({
            ...page,
            carts: appendNew(held?.carts, page.carts, ({ cartId }) => cartId),
          })),
        ]
      : [],
});

export const BulkClearCarts = defineChange({
  name: 'BulkClearCarts',
  send: () => clearCartApi({ bulk: true }),
});
