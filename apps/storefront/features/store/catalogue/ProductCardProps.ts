import type { ReactNode } from 'react';
import type { ProductRecord } from '../data/CatalogView';

export type ProductCardProps = {
  item: ProductRecord;
  imageSize?: number;
  hideOriginalPrice?: boolean;
  hideBadge?: boolean;
  hideVariants?: boolean;
  onProductPress: () => void;
  /** The widget that shows the card. With it the card has a button for the cart. */
  sfWidget?: string;
  onItemAddCallback?: () => void;
  /** Drawn last. */
  renderCustomCTA?: () => ReactNode;
};
