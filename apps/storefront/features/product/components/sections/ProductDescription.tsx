import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { RenderHTMLDescription } from '@storefront/ui-kit/rich-text/RenderHTMLDescription';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { ARD_EVENTS } from '../../events';
import { Section } from './Section';

type Props = { product: ProductRecord };

/** The seller's own words. */
export function ProductDescription({ product: { id, storeId, description } }: Props) {
  const isLarge = useIsDesktop();
  if (!description) return null;
  const event = { category: ARD_EVENTS.DESCRIPTION, context: { storeId, productId: id } };
  return (
    <InView onChange={isInView => isInView && Analytics.impressionEvent(event)}>
      <Section title="Product Description" isFoldable={!isLarge} onPress={() => Analytics.clickEvent(event)}>
        <RenderHTMLDescription description={description} />
      </Section>
    </InView>
  );
}
