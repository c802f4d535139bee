import type { StoreSummary } from '@storefront/features/home/widgets/store/storeSummary';
import type { SearchResult } from '../data/search';

/** Search results in the form of the feed's stores. */
export const transformtoStoreData = ({
  id,
  name,
  slug,
  brandImageId,
  backgroundImageId,
}: SearchResult): StoreSummary => ({
  id,
  name,
  slug,
  categories: [],
  brandImage: brandImageId,
  backgroundImage: backgroundImageId,
  enabled: true,
});
