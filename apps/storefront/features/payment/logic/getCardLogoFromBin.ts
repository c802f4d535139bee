import { wasRefused } from '@storefront/shell/api/wasRefused';
import { getCardInfo, UnknownCard } from '../data/getCardInfo';
import { getCardLogoFromJuspayCardBrand } from './paymentLogos';

const INVALID = 'Invalid card number';

/** The logo of a card's network, if it has one. Fails with `UnknownCard` only when the service knows no such card. */
export async function getCardLogoFromBin(cardBin: string): Promise<string> {
  try {
    const info = await getCardInfo({ cardBin });
    if (!info) return '';
    if (info.brand) return getCardLogoFromJuspayCardBrand(info.brand);
  } catch (failure) {
    if (!(failure instanceof UnknownCard) && !wasRefused(failure)) return '';
  }
  throw new UnknownCard(INVALID);
}
