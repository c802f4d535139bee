import { isNumber } from './numbers';

/** As the server sends them: any may be missing, or a text. */
type Prices = { price?: unknown; discountedPrice?: unknown; discountPercent?: number };

type SellingPrice = {
  /** 0 for a free product. */
  selling: number;
  /** The price before a discount. */
  full?: number;
  /** The discount in percent. */
  off?: number;
};

/** A product's price, computed in the same way everywhere. Null means that it is sold on request. */
export function sellingPrice({ price, discountedPrice, discountPercent }: Prices): SellingPrice | null {
  if (!isNumber(price)) return null;
  const full = Number(price);
  const selling = isNumber(discountedPrice) ? Number(discountedPrice) : full;
  if (!full || selling === full) return { selling: full };
  return { selling, full, off: (selling && discountPercent) || undefined };
}
