import { platformOS } from '@platform/platformOS';
import { useWindowDimensions } from 'react-native';

const WEB_CARD_WIDTH = 78;

const gapOf = (isFollowedStores: boolean) => (isFollowedStores ? 20 : 16);

export function useGetCategoryCardWidth(columns = 4, isFollowedStores = false) {
  const { width } = useWindowDimensions();
  if (platformOS === 'web') return WEB_CARD_WIDTH;
  return (width - gapOf(isFollowedStores) * (columns + 1)) / columns;
}

export const calculateCategoryCardLeftMargin = (index: number, columns = 4, isFollowedStores = false) =>
  index % columns ? gapOf(isFollowedStores) : 0;

/** The row gap is the column gap of the other kind of grid. */
export const calculateCategoryCardTopMargin = (index: number, columns: number, isFollowedStores: boolean) =>
  index < columns ? 0 : gapOf(!isFollowedStores);
