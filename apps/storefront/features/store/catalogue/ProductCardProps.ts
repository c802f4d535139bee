import type { ReactNode } from 'react';
import type { ProductRecord } from '../data/CatalogView';

export type ProductCardProps = {
  item: ProductRecord;
  imageSize?: number;
  hideOriginalPrice?: boolean;
  hideBadge?: boolean;
  hideVariants?: boolean;
  onProductPress: () => void;
  /** The widget that contains the card. If it is set, the card has a cart button. */
  sfWidget?: string;
  onItemAddCallback?: () => void;
  /** Drawn last on the card. */
  renderCustomCTA?: () => ReactNode;
};
