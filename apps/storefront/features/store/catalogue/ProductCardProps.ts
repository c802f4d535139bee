import type { ReactNode } from 'react';
import type { ProductRecord } from '../data/CatalogView';

export type ProductCardProps = {
  item: ProductRecord;
  imageSize?: number;
  hideOriginalPrice?: boolean;
  hideBadge?: boolean;
  hideVariants?: boolean;
  onProductPress: () => void;
  /** Drawn last. */
  renderCustomCTA?: () => ReactNode;
};
