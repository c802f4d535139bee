import { LinearGradient } from '@platform/LinearGradient';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetProductBadges, useGetProductCategories } from '../data/useGetProductCategories';
import { useGetProducts } from '../data/useGetProducts';
import { convertArrayListToRecord } from '../logic/catalogRows';
import { SectionHeading } from '../sections/SectionHeading';
import { TEST_IDS_SF } from '../testIds';
import type { CatalogMeasureRef } from './CatalogMeasures';
import { ProductSectionList } from './ProductSectionList';
import type { CatalogLayout } from './ProductSectionListItem';
import { SidebarCatalogIndex } from './SidebarCatalogIndex';

type Props = { catalogMeasureRef: CatalogMeasureRef; layout: CatalogLayout; showAddToCart: boolean };

const GROUND = '#F0F0F5';

/** All products of the store, section by section. */
export function ShopCatalog({ catalogMeasureRef, layout, showAddToCart }: Props) {
  const { value } = useTheme();
  const screen = useScreenSize();
  const isLarge = screen === ScreenSize.Large;
  const categories = useGetProductCategories();
  const badges = useGetProductBadges();
  const list = useGetProducts();
  const products = useMemo(() => convertArrayListToRecord(list), [list]);

  const isFull = layout === 'FULL';
  const heading = list.length > 0 && (
    <View style={styles.heading}>
      <SectionHeading title="What I offer" />
    </View>
  );
  return (
    <View style={isFull && { backgroundColor: GROUND }}>
      {isFull ? (
        <LinearGradient colors={[value['color-basic-0'], GROUND]} style={styles.fade}>
          {heading}
        </LinearGradient>
      ) : (
        heading && <View style={styles.below}>{heading}</View>
      )}
      {categories.length > 0 && list.length > 0 && (
        <View style={styles.catalog} testID={TEST_IDS_SF.CATALOG_FULL_VIEW}>
          {isLarge && (
            <>
              <SidebarCatalogIndex index={categories} catalogMeasureRef={catalogMeasureRef} />
              <Divider horizontal={false} />
            </>
          )}
          <View style={[styles.sections, (isLarge || screen === ScreenSize.Medium) && styles.wide]}>
            <ProductSectionList
              categories={categories}
              products={products}
              badges={badges}
              catalogMeasureRef={catalogMeasureRef}
              layout={layout}
              showAddToCart={showAddToCart}
            />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16 },
  below: { paddingTop: 32 },
  fade: { paddingTop: 24 },
  catalog: { flexDirection: 'row' },
  sections: { flex: 1, marginHorizontal: 16, marginBottom: 8 },
  wide: { marginHorizontal: 24 },
});
