import { formatNumberWithIndianSystem, getNumber } from '@storefront/ui-kit/format/numbers';
import type { ProductCardData } from './productCardData';

type Prices = Pick<ProductCardData, 'price' | 'discountedPrice' | 'discountPercent'>;

const inRupees = (amount: unknown) => formatNumberWithIndianSystem(amount, { showRupeeSymbol: true });

/** The texts of a card's price; none for a product that is sold on request. */
export function cardPrice({ price, discountedPrice, discountPercent }: Prices) {
  if (!getNumber(price)) return null;
  if (discountedPrice == null || getNumber(discountedPrice) === getNumber(price)) {
    return { selling: inRupees(price) };
  }
  return {
    selling: inRupees(discountedPrice),
    full: inRupees(price),
    off: discountPercent ? ` (${discountPercent}% Off)` : undefined,
  };
}
