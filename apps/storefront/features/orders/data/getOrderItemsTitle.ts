import { getSelectedVariants } from '@storefront/features/product/data/variants';
import type { OrderLine } from './Order';

/** An order by its first item: "Mug (Red • L) and 2 more". */
export function getOrderItemsTitle(
  lines: readonly Pick<OrderLine, 'item'>[] | undefined,
  withVariants = false,
): string {
  const { name, variantOptionValues = [] } = lines?.[0]?.item ?? {};
  if (!lines || !name) return '';
  const variants = withVariants && variantOptionValues.length;
  const title = variants ? `${name} (${getSelectedVariants(variantOptionValues)})` : name;
  return lines.length > 1 ? `${title} and ${lines.length - 1} more` : title;
}
