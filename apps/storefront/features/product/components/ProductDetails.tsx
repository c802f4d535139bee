import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useShopNavigation } from '@storefront/navigation/useShopNavigation';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Pressable, StyleSheet, View } from 'react-native';
import { VariantOptionsList } from '../cta/variants/VariantOptionsList';
import { type useSelectedVariant, useVariantsList } from '../data/useSelectedVariant';
import { ProductPrice } from './ProductPrice';
import { ProductSections } from './sections/ProductSections';

type Props = {
  product: ProductRecord;
  choice: ReturnType<typeof useSelectedVariant>;
  recommendedProductIds: string[];
  onRecommendedProductPress: (productId: string) => void;
};

/** All details of a product, and its button for the cart. */
export function ProductDetails({ product, choice, ...recommended }: Props) {
  const { slug } = useStoreInfo();
  const isLarge = useScreenSize() === ScreenSize.Large;
  const openShop = useShopNavigation();
  const { variantDetails, variantOptions } = useVariantsList(product.id);
  const { selectedVariant, selectedVariantOptions, isUnsold, onVariantPress } = choice;
  const goToShop = () => openShop(slug);

  return (
    <View style={styles.details}>
      <ProductDetailsMain name={product.name} badges={product.badges} goToShop={goToShop} />
      {variantOptions.length > 0 && (
        <View style={styles.options}>
          <View style={!isLarge && styles.toEdges}>
            <VariantOptionsList
              options={variantOptions}
              variantDetails={variantDetails}
              selectedVariants={selectedVariantOptions}
              onPress={onVariantPress}
              containerStyles={!isLarge && styles.inset}
            />
          </View>
          <Divider />
        </View>
      )}
      <ProductPrice product={product} selectedVariant={selectedVariant} isUnsold={isUnsold} />
      <ProductSections
        {...recommended}
        product={product}
        selectedVariant={selectedVariant}
        goToShop={goToShop}
      />
    </View>
  );
}

type MainProps = { name: string; badges: string[]; goToShop: () => void };

function ProductDetailsMain({ name, badges, goToShop }: MainProps) {
  const { value } = useTheme();
  const store = useStoreInfo();
  const screen = useScreenSize();
  const isWide = screen === ScreenSize.Medium || screen === ScreenSize.Large;
  // The photos already show the "Recommended" badge.
  const tags = badges.filter(badge => badge !== 'Recommended');
  return (
    <View style={styles.main}>
      <Pressable
        accessibilityRole="link"
        hitSlop={8}
        onPress={goToShop}
        style={!isWide && styles.belowPhotos}
      >
        <Text category="btn3" weight="bold" color="color-primary" numberOfLines={1}>
          {store.name}
        </Text>
      </Pressable>
      {tags.length > 0 && (
        <View style={styles.tags}>
          {tags.map(tag => (
            <Text
              key={tag}
              category="b4"
              weight="bold"
              color="color-basic-0"
              style={[styles.tag, { backgroundColor: value['color-critical-300'] }]}
            >
              {tag}
            </Text>
          ))}
        </View>
      )}
      <Text category="h3" weight="bold" numberOfLines={3} accessibilityRole="header" style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  details: { marginTop: 4 },
  options: { gap: 32, marginTop: 24 },
  toEdges: { marginHorizontal: -16 },
  inset: { paddingHorizontal: 16 },
  main: { gap: 4 },
  belowPhotos: { marginTop: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginVertical: 4 },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
    textTransform: 'uppercase',
    borderRadius: 8,
    borderTopLeftRadius: 2,
    borderBottomRightRadius: 2,
  },
  name: { fontSize: 24, lineHeight: 28, letterSpacing: -0.02 },
});
