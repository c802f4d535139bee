import { useTheme } from '@storefront/design/theme/useTheme';
import { ProductCta } from '@storefront/features/product/cta/ProductCta';
import { StyleSheet } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';

type Props = {
  product: ProductRecord;
  /** The widget that contains the card. */
  sfWidget: string;
  /** Draws the button filled, and only as wide as its label. */
  isFilled?: boolean;
  height?: number;
  /** Called after each press that adds one more. */
  onItemAddCallback?: () => void;
};

/** The cart button on a product's card. */
export function ProductCardCta({
  product,
  sfWidget,
  isFilled = false,
  height = 44,
  onItemAddCallback,
}: Props) {
  const { value } = useTheme();
  return (
    <ProductCta
      product={product}
      place="card"
      sfWidget={sfWidget}
      isFilled={isFilled}
      onAdd={onItemAddCallback}
      style={state => [
        styles.button,
        { height, minHeight: height },
        { borderColor: value[isFilled && state !== 'UNAVAIALBLE' ? 'color-primary' : 'color-basic-15'] },
        isFilled && styles.narrow,
      ]}
    />
  );
}

const styles = StyleSheet.create({ button: { borderWidth: 1 }, narrow: { width: 124 } });
