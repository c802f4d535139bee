import { Provider } from '@storefront/design/Provider';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useApplyStoreTheme } from '@storefront/features/store/useApplyStoreTheme';
import type { ReactNode } from 'react';

type Props = { slug: string; children: ReactNode };

/** Draws the steps towards the cart in the same colours as the product's page. */
export function InStoreColors({ slug, children }: Props) {
  const brandColor = useStoreInfo(false)?.settings.brandColor;
  return <Provider theme={useApplyStoreTheme(slug, brandColor)}>{children}</Provider>;
}
