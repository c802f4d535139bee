import { useNavigation } from '@react-navigation/native';
import { useLayout } from '@storefront/design/layout/useLayout';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ProductBadgeRecord, ProductRecord } from '../data/CatalogView';
import { useStoreInfo } from '../data/StoreContext';
import { SF_ANALYTICS_EVENT_NAMES } from '../events';
import { inRows, openAtFirst, organiseProducts } from '../logic/catalogRows';
import type { CatalogSection } from '../logic/catalogSections';
import type { CatalogMeasureRef } from './CatalogMeasures';
import { ProductSectionHeader } from './ProductSectionHeader';
import { type CatalogLayout, ProductSectionListItem } from './ProductSectionListItem';
import { RowsNearby } from './RowsNearby';

type Props = {
  categories: readonly CatalogSection[];
  /** Products by id. */
  products: Readonly<Record<string, ProductRecord>>;
  badges: readonly ProductBadgeRecord[];
  catalogMeasureRef: CatalogMeasureRef;
  layout: CatalogLayout;
  showAddToCart: boolean;
};

/** The sections of a catalogue; each opens to show its products. */
export function ProductSectionList({
  categories,
  products,
  badges,
  catalogMeasureRef,
  layout,
  showAddToCart,
}: Props) {
  const { storeId } = useStoreInfo();
  const [open, setOpen] = useState(() => openAtFirst(categories, isPlatform('web')));
  const [{ width }, onLayout] = useLayout();
  const [rowHeight, setRowHeight] = useState<number>();
  // The first height counts: later rows differ a little, and rows that are already laid out must not move.
  const learnRowHeight = useCallback((height: number) => setRowHeight(known => known ?? height), []);

  const toggle = useCallback(
    (id: string) => setOpen(ids => (ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id])),
    [],
  );
  useEffect(() => {
    catalogMeasureRef.current.openCategory = id => setOpen(ids => (ids.includes(id) ? ids : [...ids, id]));
  }, [catalogMeasureRef]);

  // A single system category has no heading to open it with, so it is always open.
  const isAlone = categories.length === 1 && Boolean(categories[0]?.systemCategory);
  return (
    <View onLayout={onLayout}>
      {categories.map((category, index) => {
        const isOpen = isAlone || open.includes(category.id);
        return (
          <View key={category.id}>
            {!isAlone && (
              <ProductSectionHeader
                section={category}
                onToggle={toggle}
                catalogMeasureRef={catalogMeasureRef}
                expanded={isOpen}
              />
            )}
            {isOpen && category.storeId === storeId && (
              <SectionProducts
                category={category}
                products={products}
                layout={layout}
                showAddToCart={showAddToCart}
                isBadge={badges.some(({ id }) => id === category.id)}
                listWidth={width}
                rowHeight={rowHeight}
                onMeasured={learnRowHeight}
              />
            )}
            {index < categories.length - 1 && <Divider />}
          </View>
        );
      })}
    </View>
  );
}

type SectionProps = Pick<Props, 'products' | 'layout' | 'showAddToCart'> & {
  category: CatalogSection;
  isBadge: boolean;
  listWidth: number;
  rowHeight?: number;
  onMeasured: (rowHeight: number) => void;
};

/** The gap between the two columns of the grid. */
const GAP = { phone: 24, large: 32 };
/** The margins of the list on a phone, both sides together. */
const GUTTERS = 32;

const SectionProducts = memo(function SectionProducts({
  category,
  products,
  layout,
  showAddToCart,
  isBadge,
  listWidth,
  rowHeight = 200,
  onMeasured,
}: SectionProps) {
  const { slug } = useStoreInfo();
  const navigation = useNavigation<StorefrontNavigation>();
  const window = useWindowDimensions();
  const isLarge = useIsDesktop();
  const isGrid = layout === 'GRID';
  // On a phone the width is known before the list is measured.
  const room = listWidth || (isLarge ? 0 : window.width - GUTTERS);
  const cardWidth = (room - (isLarge ? GAP.large : GAP.phone)) / 2;

  const rows = useMemo(() => {
    // A section may still name a product that the catalogue no longer has.
    const listed = category.products.flatMap(id => products[id] ?? []);
    return inRows(organiseProducts({ category, data: listed }).data, isGrid ? 2 : 1);
  }, [category, products, isGrid]);

  const openProduct = useCallback(
    ({ id, productType }: ProductRecord, value: number) => {
      Analytics.clickEvent({
        category: SF_ANALYTICS_EVENT_NAMES.PRODUCT_CARD,
        label: id,
        value,
        context: `productType: ${productType}`,
      });
      navigation.navigate('Product', { id, slug });
    },
    [navigation, slug],
  );

  if (isGrid && cardWidth <= 0) return null;
  return (
    <RowsNearby
      rows={rows}
      rowHeight={rowHeight}
      onMeasured={onMeasured}
      renderRow={(row, at) => (
        <View key={row[0]?.id} style={isGrid && styles.pair}>
          {row.map((item, column) => (
            <ProductSectionListItem
              key={item.id}
              item={item}
              position={isGrid ? 2 * at : at}
              index={isGrid ? column : at}
              width={isGrid ? cardWidth : undefined}
              layout={layout}
              showAddToCart={showAddToCart}
              hideBadge={layout === 'FULL' && isBadge}
              onProductPress={openProduct}
            />
          ))}
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: 32 },
});
