import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { getTextualDescription } from '@storefront/ui-kit/format/getTextualDescription';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { memo, useCallback, useDeferredValue, useMemo } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductRecord } from '../../data/CatalogView';
import { useStoreInfo } from '../../data/StoreContext';
import { useGetProductCategories } from '../../data/useGetProductCategories';
import { useGetProducts } from '../../data/useGetProducts';
import type { CatalogSection } from '../../logic/catalogSections';
import { TEST_IDS_SF } from '../../testIds';
import type { CatalogMeasureRef } from './CatalogMeasures';
import { ProductPrice } from './ProductPrice';

type Props = { catalogMeasureRef: CatalogMeasureRef };

const GUTTER = 16;

/** Everything that the store offers, section by section. */
export function ShopCatalog({ catalogMeasureRef }: Props) {
  const sections = useGetProductCategories();
  const products = useGetProducts();
  const byId = useMemo(() => new Map(products.map(product => [product.id, product])), [products]);
  // What the shopper sees first doesn't wait for the rest.
  const shown = useDeferredValue(sections, sections.slice(0, 2));

  if (!sections.length) {
    return (
      <Text category="b1" color="medium" style={styles.empty}>
        The shelves are still empty. Come back soon!
      </Text>
    );
  }
  return (
    <View style={styles.catalog} testID={TEST_IDS_SF.CATALOG_FULL_VIEW}>
      {shown.map(section => (
        <Section key={section.id} section={section} products={byId} catalogMeasureRef={catalogMeasureRef} />
      ))}
    </View>
  );
}

type SectionProps = Props & { section: CatalogSection; products: ReadonlyMap<string, ProductRecord> };

const Section = memo(function Section({ section, products, catalogMeasureRef }: SectionProps) {
  const { slug } = useStoreInfo();
  const navigation = useNavigation<StorefrontNavigation>();
  const openProduct = useCallback(
    (id: string) => navigation.navigate('Product', { id, slug }),
    [navigation, slug],
  );
  const listed = section.products.flatMap(id => products.get(id) ?? []);

  return (
    <View>
      <View
        ref={view => {
          if (view) catalogMeasureRef.current.headers.set(section.id, view);
          return () => void catalogMeasureRef.current.headers.delete(section.id);
        }}
        collapsable={false}
        style={styles.heading}
      >
        <Text category="h3" color="highest" numberOfLines={2} accessibilityRole="header">
          {section.name}
        </Text>
      </View>
      <View style={styles.products}>
        {listed.map((product, index) => (
          <ProductCard
            key={product.id}
            product={product}
            isAlone={index % 2 === 0 && index === listed.length - 1}
            onPress={openProduct}
          />
        ))}
      </View>
    </View>
  );
});

type CardProps = {
  product: ProductRecord;
  /** Has no neighbour, and the whole row for itself. */
  isAlone: boolean;
  onPress: (id: string) => void;
};

const ProductCard = memo(function ProductCard({ product, isAlone, onPress }: CardProps) {
  const { value } = useTheme();
  const side = Math.min((useWindowDimensions().width - 3 * GUTTER) / 2, 240);
  const [picture] = getMediaAssets(product);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={product.name}
      onPress={() => onPress(product.id)}
      style={({ pressed }) => [isAlone ? styles.wideCard : { width: side }, pressed && styles.pressed]}
    >
      <StoreMedia
        mediaId={picture}
        disableVideoPlay
        style={[
          styles.picture,
          { width: side, height: side, borderColor: value['color-basic-15'] },
          !product.inStock && styles.unavailable,
        ]}
      />
      <View style={[styles.texts, isAlone && styles.textsBeside]}>
        <Text category="b1" weight="bold" numberOfLines={2}>
          {product.name}
        </Text>
        {isAlone && (
          <Text category="b2" color="medium" numberOfLines={3}>
            {getTextualDescription(product.description).replace(/\s+/g, ' ')}
          </Text>
        )}
        {product.inStock ? (
          <ProductPrice {...product} />
        ) : (
          <Text category="b2" color="low">
            Unavailable
          </Text>
        )}
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  empty: { paddingHorizontal: GUTTER, paddingVertical: 48, textAlign: 'center' },
  catalog: { paddingHorizontal: GUTTER, paddingBottom: 24 },
  heading: { paddingVertical: 16 },
  products: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GUTTER, rowGap: 24 },
  wideCard: { width: '100%', flexDirection: 'row', gap: GUTTER },
  texts: { gap: 4, paddingTop: 8 },
  textsBeside: { flex: 1 },
  pressed: { opacity: 0.7 },
  picture: { borderRadius: 12, borderWidth: 1, overflow: 'hidden' },
  unavailable: { opacity: 0.5 },
});
