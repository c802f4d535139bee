import { Provider } from '@storefront/design/Provider';
import { useApplyStoreTheme } from '@storefront/features/store/useApplyStoreTheme';
import type { ReactNode } from 'react';

type Props = { slug: string; children: ReactNode };

/** The steps of an add look like the product's page that they were opened on. */
export const InStoreColors = ({ slug, children }: Props) => (
  <Provider theme={useApplyStoreTheme(slug)}>{children}</Provider>
);
