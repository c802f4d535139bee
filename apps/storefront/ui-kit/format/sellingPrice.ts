import { isNumber } from './numbers';

/** As a server tells them: any may be missing, or a text. */
type Prices = { price?: unknown; discountedPrice?: unknown; discountPercent?: number };

export type SellingPrice = {
  /** 0: free. */
  selling: number;
  /** Before a discount. */
  full?: number;
  /** In percent. */
  off?: number;
};

/** What a product costs, the same wherever it shows. Null: on request. */
export function sellingPrice({ price, discountedPrice, discountPercent }: Prices): SellingPrice | null {
  if (!isNumber(price)) return null;
  const full = Number(price);
  const selling = isNumber(discountedPrice) ? Number(discountedPrice) : full;
  if (!full || selling === full) return { selling: full };
  return { selling, full, off: (selling && discountPercent) || undefined };
}
