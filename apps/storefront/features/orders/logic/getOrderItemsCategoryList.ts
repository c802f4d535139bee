import type { OrderBill, OrderLine } from '../data/Order';

/** A line of an order as its bill shows it. */
export type BilledLine = {
  key: string;
  name: string;
  description?: string;
  /** Kilograms. */
  weight?: number;
  variants?: string[];
  quantity: number;
  /** Rupees for the whole line, once it is billed. */
  price: number;
  discountedPrice?: number;
};

type Ordered = { items: readonly OrderLine[]; itemsBill?: OrderBill['itemsBill'] };

const keyOf = (id: string, variantId = '') => `${id}_${variantId}`;

/**
 * The ordered items with their prices; products that the seller made for this shopper are listed separately.
 */
export function getOrderItemsCategoryList({ items, itemsBill = [] }: Ordered) {
  const bills = new Map(itemsBill.map(bill => [keyOf(bill.id, bill.variantId), bill]));
  const lines = items.map(({ item, quantity, metadata }) => {
    const key = keyOf(item.id, item.variantId);
    const bill = bills.get(key);
    const line: BilledLine = {
      key,
      name: item.name,
      description: item.description,
      weight: item.weight,
      variants: item.variantOptionValues,
      quantity: bill?.quantity ?? quantity,
      price: bill?.totalPrice ?? item.price ?? 0,
      discountedPrice: bill ? bill.totalDiscountedPrice : item.discountedPrice,
    };
    return { line, isCustom: Boolean(metadata?.custom) };
  });
  return {
    normalItems: lines.filter(({ isCustom }) => !isCustom).map(({ line }) => line),
    customItems: lines.filter(({ isCustom }) => isCustom).map(({ line }) => line),
  };
}
