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
  /** After each press that asks for one more. */
  onItemAddCallback?: () => void;
};

/** The button on a product's card. */
export function ProductCardCta({ product, sfWidget, isFilled = false, onItemAddCallback }: Props) {
  const { value } = useTheme();
  const { id, storeId, productType = 'PHYSICAL', price } = product;
  const [, add, removeOrDecrement] = useLocalCartItem({ storeId, itemId: id, productType });
  const ctaProps = useGetProductCtaProps({
    productId: id,
    storeId,
    sfWidget,
    productActionCtaName: `${sfWidget.toLowerCase()}-product-action-cta`,
    buttonProps: {
      color: isFilled ? 'rn_dls_primary' : 'secondary',
      elevation: 0,
      style: isFilled ? styles.filled : [styles.plain, { borderColor: value['color-basic-15'] }],
    },
    onAdd() {
      if (canAddProductWithPrice(productType, price)) add();
      onItemAddCallback?.();
    },
    onRemoveOrDecrement: () => removeOrDecrement(),
  });
  return <ProductCta {...ctaProps} showVariants sfWidget={sfWidget} />;
}

const styles = StyleSheet.create({
  plain: { height: 40, minHeight: 40, borderWidth: 1 },
  filled: { width: 124, height: 44 },
});
