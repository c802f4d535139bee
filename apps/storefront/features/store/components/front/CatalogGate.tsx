import { useData } from '@storefront/shell/dataCache/useData';
import type { ReactNode } from 'react';
import { CatalogView } from '../../data/CatalogView';

type Props = { storeSlug: string; children: ReactNode };

/** Suspends until the store's catalogue has loaded. */
export function CatalogGate({ storeSlug, children }: Props) {
  useData(CatalogView({ storeSlug }));
  return children;
}
