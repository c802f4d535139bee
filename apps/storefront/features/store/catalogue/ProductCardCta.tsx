import { useTheme } from '@storefront/design/theme/useTheme';
import { useLocalCartItem } from '@storefront/features/cart/data/useLocalCartItem';
import { ProductCta } from '@storefront/features/product/cta/ProductCta';
import { useGetProductCtaProps } from '@storefront/features/product/cta/useGetProductCtaProps';
import { canAddProductWithPrice } from '@storefront/features/product/data/canAddProductWithPrice';
import { StyleSheet } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';

type Props = {
  product: ProductRecord;
  /** The widget that shows the card. */
  sfWidget: string;
  /** Filled, and no wider than its words need. */
  isFilled?: boolean;
  height?: number;
  /** After each press that asks for one more. */
  onItemAddCallback?: () => void;
};

/** The button on a product's card. */
export function ProductCardCta({
  product,
  sfWidget,
  isFilled = false,
  height = 44,
  onItemAddCallback,
}: Props) {
  const { value } = useTheme();
  const { id, storeId, productType = 'PHYSICAL', price } = product;
  const [, add, removeOrDecrement] = useLocalCartItem({ storeId, itemId: id, productType });
  const ctaProps = useGetProductCtaProps({
    productId: id,
    storeId,
    sfWidget,
    productActionCtaName: `${sfWidget.toLowerCase()}-product-action-cta`,
    buttonProps: {
      color: 'secondary',
      elevation: 0,
    },
    onAdd() {
      if (canAddProductWithPrice(productType, price)) add();
      onItemAddCallback?.();
    },
    onRemoveOrDecrement: () => removeOrDecrement(),
  });
  const { ctaState } = ctaProps;
  // A button that takes away, or can't be pressed, draws no eye.
  const canFill = isFilled && ctaState !== 'REMOVE' && ctaState !== 'UNAVAIALBLE';
  const isOutlined = isFilled && ctaState !== 'UNAVAIALBLE';
  return (
    <ProductCta
      {...ctaProps}
      {...(canFill && FILLED)}
      ctaStyle={[
        styles.button,
        { height, minHeight: height, borderColor: value[isOutlined ? 'color-primary' : 'color-basic-15'] },
        isFilled && styles.narrow,
      ]}
      showVariants
      sfWidget={sfWidget}
    />
  );
}

const FILLED = {
  ctaColor: 'primary',
  ctaIconColor: 'background_Add_Button',
  ctaTextColor: 'background_Add_Button',
} as const;

const styles = StyleSheet.create({ button: { borderWidth: 1 }, narrow: { width: 124 } });
