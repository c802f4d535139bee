import { RECOMMENDED } from '@storefront/features/store/catalogue/RecommendedBadge';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useGetProducts } from '@storefront/features/store/data/useGetProducts';
import { useMemo, useState } from 'react';
import { isFilteredItem } from './isFilteredItem';

/** Shorter texts match nearly everything. */
export const MIN_QUERY_LENGTH = 3;

const isRecommended = ({ badges }: ProductRecord) => badges.includes(RECOMMENDED);

/**
 * `[filter, results]`: the products of the store in view that match the last given text, recommended ones
 * first.
 */
export function useFilteredProducts(): [(text: string) => void, ProductRecord[]] {
  const products = useGetProducts();
  const [text, filter] = useState('');

  const results = useMemo(() => {
    if (text.trim().length < MIN_QUERY_LENGTH) return [];
    const found = products.filter(product => isFilteredItem(product, text));
    return [...found.filter(isRecommended), ...found.filter(product => !isRecommended(product))];
  }, [products, text]);
  return [filter, results];
}
