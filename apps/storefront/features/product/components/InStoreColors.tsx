import { Provider } from '@storefront/design/Provider';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useApplyStoreTheme } from '@storefront/features/store/useApplyStoreTheme';
import type { ReactNode } from 'react';

type Props = { slug: string; children: ReactNode };

/** The steps of an add look like the product's page that they were opened on. */
export function InStoreColors({ slug, children }: Props) {
  const brandColor = useStoreInfo(false)?.settings.brandColor;
  return <Provider theme={useApplyStoreTheme(slug, brandColor)}>{children}</Provider>;
}
