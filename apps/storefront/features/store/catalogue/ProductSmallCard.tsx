import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';
import { ProductCardCta } from './ProductCardCta';
import { ProductFacts } from './ProductFacts';
import { ProductPicture } from './ProductPicture';
import { ProductPressable } from './ProductPressable';
import { ProductPrice } from './ProductPrice';
import { RecommendedBadge } from './RecommendedBadge';

type Props = {
  product: ProductRecord;
  imageSize?: number;
  onProductPress: () => void;
  /** The widget that contains the card. If it is set, the card has a cart button. */
  sfWidget?: string;
  onItemAddCallback?: () => void;
  showRecommendedBadge?: boolean;
  productNameProps?: Omit<ComponentProps<typeof Text>, 'children'>;
};

/** A product as a narrow column, no wider than its picture. */
export const ProductSmallCard = memo(function ProductSmallCard({
  product,
  imageSize = 136,
  onProductPress,
  sfWidget,
  onItemAddCallback,
  showRecommendedBadge = true,
  productNameProps,
}: Props) {
  const { value } = useTheme();
  return (
    <ProductPressable
      product={product}
      onPress={onProductPress}
      testID="product-small-card"
      style={styles.card}
    >
      {showRecommendedBadge && <RecommendedBadge badges={product.badges} />}
      <ProductPicture
        product={product}
        width={imageSize}
        height={imageSize}
        request={{ width: imageSize + 2, height: imageSize + 2 }}
        testID="product-small-card-image"
        style={{ ...styles.picture, borderColor: value['color-basic-15'] }}
      />
      <View style={{ maxWidth: imageSize }}>
        <Text category="b1" weight="bold" color="high" numberOfLines={2} {...productNameProps}>
          {product.name}
        </Text>
        <ProductFacts product={product} />
      </View>
      <ProductPrice {...product} />
      {sfWidget && (
        <View testID="add-to-cart-btn" style={styles.cta}>
          <ProductCardCta
            product={product}
            sfWidget={sfWidget}
            height={40}
            onItemAddCallback={onItemAddCallback}
          />
        </View>
      )}
    </ProductPressable>
  );
});

const styles = StyleSheet.create({
  card: { flex: 1, gap: 8 },
  cta: { marginTop: 'auto', paddingTop: 4 },
  picture: { borderWidth: 1, borderRadius: 12 },
});
