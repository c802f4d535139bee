import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { ProductSmallCard } from '@storefront/features/store/catalogue/ProductSmallCard';
import { CatalogView, type ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useGetProducts } from '@storefront/features/store/data/useGetProducts';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { prefetchData } from '@storefront/shell/dataCache/dataCache';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type FlatList, type ListViewToken, Pressable, StyleSheet, View } from 'react-native';
import { ARD_EVENTS } from '../../events';
import { Section } from './Section';

type Props = { productIds: string[]; onProductPress: (productId: string) => void };

const TITLE = 'Other Recommended Products';
const IMAGE_SIZE = 140;
const GAP = 16;
const NAME_PROPS = { category: 'b2', weight: 'medium' } as const;
/** A card counts as seen once it has been fully visible for half a second. */
const SEEN = { itemVisiblePercentThreshold: 100, minimumViewTime: 500 };
const DEBOUNCE_TIME = 300;

/** Further products that the store recommends with this one. */
export function OtherRecommendedProducts({ productIds, onProductPress }: Props) {
  const { storeId, slug } = useStoreInfo();
  const isLarge = useIsDesktop();
  const catalogue = useGetProducts();
  const byId = new Map(catalogue.map(product => [product.id, product]));
  const products = productIds.flatMap(id => byId.get(id) ?? []);
  const hasCards = products.length > 0;
  const [isInView, setIsInView] = useState(false);
  const [seen, setSeen] = useState<string[]>([]);

  const event = { category: ARD_EVENTS.RECOMMENDED_PRODUCTS, context: { storeId, productIds } };
  const comeIntoView = useEffectEvent(() => {
    if (hasCards) Analytics.impressionEvent(event);
    // Without cards the catalogue is still loading, or has failed to load.
    else prefetchData(CatalogView({ storeSlug: slug }));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies(hasCards): they may come while the shopper looks
  useEffect(() => {
    if (isInView) comeIntoView();
  }, [isInView, hasCards]);

  const tellOfCards = useEffectEvent(() => {
    for (const productId of seen) {
      Analytics.impressionEvent({
        category: ARD_EVENTS.RECOMMENDED_PRODUCT_CARD,
        context: { productId, storeId },
      });
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies(seen): each set that was seen is told of
  useEffect(() => {
    if (isInView) tellOfCards();
  }, [isInView, seen]);

  if (!productIds.length) return null;
  return (
    <InView onChange={setIsInView} style={styles.section} testID="recommended-products-container">
      {hasCards && (
        <Section
          title={TITLE}
          isFoldable={!isLarge}
          testID="recommended-products"
          onPress={() => Analytics.clickEvent(event)}
        >
          <ProductCarousel
            data={products}
            isDraggable={!isLarge}
            onSeen={setSeen}
            renderItem={({ item }) => (
              <View style={styles.card}>
                <ProductSmallCard
                  product={item}
                  imageSize={IMAGE_SIZE}
                  productNameProps={NAME_PROPS}
                  showRecommendedBadge={false}
                  onProductPress={() => onProductPress(item.id)}
                />
              </View>
            )}
          />
        </Section>
      )}
    </InView>
  );
}

type CarouselProps = Pick<ComponentProps<typeof FlatList<ProductRecord>>, 'renderItem'> & {
  data: ProductRecord[];
  /** Whether a finger can drag the row; otherwise it has arrows. */
  isDraggable: boolean;
  /** Called with the ids of the visible cards. */
  onSeen: (ids: string[]) => void;
};

const STEP = 3;

function ProductCarousel({ data, isDraggable, onSeen, renderItem }: CarouselProps) {
  const list = useRef<FlatList<ProductRecord>>(null);
  const [first, setFirst] = useState(0);
  const [width, setWidth] = useState(0);
  const tellOfSeen = useSettled(onSeen);
  // Kept in state, as the list keeps the function that it mounts with.
  const [onViewableItemsChanged] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ListViewToken[] }) =>
        tellOfSeen(viewableItems.map(({ item }) => item.id)),
  );
  const turnTo = (next: number) => {
    setFirst(next);
    list.current?.scrollToOffset({ offset: next * (IMAGE_SIZE + GAP), animated: true });
  };
  const isAtEnd = first + width / (IMAGE_SIZE + GAP) >= data.length;

  const cards = (
    <IOFlatList
      ref={list}
      data={data}
      renderItem={renderItem}
      // The index is part of the key, as a product may be recommended twice.
      keyExtractor={({ id }, index) => `${id} ${index}`}
      horizontal
      scrollEnabled={isDraggable}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={isDraggable ? 3 : 6}
      viewabilityConfig={SEEN}
      onViewableItemsChanged={onViewableItemsChanged}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      contentContainerStyle={[styles.cards, isDraggable && styles.inset]}
      style={[styles.list, isDraggable && styles.toEdges]}
      testID="recommended-products-carousel"
    />
  );
  if (isDraggable) return cards;
  return (
    <View style={styles.paged}>
      <Arrow icon="ArrowLeft" isOff={first === 0} onPress={() => turnTo(first - STEP)} />
      {cards}
      <Arrow icon="ArrowRight" isOff={isAtEnd} onPress={() => turnTo(first + STEP)} />
    </View>
  );
}

/** Debounces calls, and ignores empty lists. */
function useSettled(tell: (ids: string[]) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (ids: string[]) => {
    if (!ids.length) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => tell(ids), DEBOUNCE_TIME);
  };
}

type ArrowProps = { icon: 'ArrowLeft' | 'ArrowRight'; isOff: boolean; onPress: () => void };

const Arrow = ({ icon, isOff, onPress }: ArrowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={icon === 'ArrowLeft' ? 'Previous products' : 'Next products'}
    disabled={isOff}
    hitSlop={12}
    onPress={onPress}
    style={styles.arrow}
  >
    <SvgIcon icon={icon} color={isOff ? 'color-primary-light' : 'color-primary'} />
  </Pressable>
);

const styles = StyleSheet.create({
  // Without a height the section would never come into view.
  section: { minHeight: 1 },
  card: { width: IMAGE_SIZE },
  cards: { gap: GAP },
  list: { flexGrow: 1, flexShrink: 1, marginTop: 16 },
  toEdges: { marginHorizontal: -16 },
  inset: { paddingHorizontal: 16 },
  paged: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
});
