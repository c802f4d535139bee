import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useLayout } from '@storefront/design/layout/useLayout';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { compactTitle } from '@storefront/ui-kit/format/compactTitle';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { type ReactNode, useLayoutEffect, useMemo } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getProductImages } from '../data/getProductImages';
import { useSelectedVariant } from '../data/useSelectedVariant';
import { variantsOf, variantWithId } from '../data/variants';
import { ARD_EVENTS } from '../events';
import { getImageAreaWidth } from '../logic/getImageAreaWidth';
import { PhotosCarousel } from '../PhotosCarousel';
import { HeaderPDP } from './HeaderPDP';
import { ProductDetails } from './ProductDetails';
import { SectionBand } from './sections/ProductSections';

type Props = {
  product: ProductRecord;
  /** The variant that is selected at first. */
  variantId?: string;
  recommendedProductIds?: string[];
  isTooltipVisible: boolean;
  scrollToTop: () => void;
};

/** A product's photos above its details, or beside them where there is room. */
export function ProductLayout({
  product,
  variantId,
  recommendedProductIds = [],
  isTooltipVisible,
  scrollToTop,
}: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<NativeStackNavigationProp<SharedRoutes>>();
  const { storeId, slug } = useStoreInfo();
  const { top } = useSafeAreaInsets();
  const screen = useScreenSize();
  const isLarge = screen === ScreenSize.Large;
  const isWide = isLarge || screen === ScreenSize.Medium;

  const inCart = useLocalCart(storeId, ({ items }) => items.find(line => line.id === product.id)?.variantId);
  const choice = useSelectedVariant(
    product.id,
    // Without a variant from a link or the seller, the one in the cart is selected.
    variantId ?? variantWithId(variantsOf(product))?.id ?? inCart,
  );

  const title = compactTitle(product.name);
  useLayoutEffect(
    () => navigation.setOptions({ title, gestureEnabled: navigation.canGoBack() }),
    [navigation, title],
  );

  const openRecommended = (productId: string) => {
    scrollToTop();
    Analytics.clickEvent({
      category: ARD_EVENTS.RECOMMENDED_PRODUCT_CARD,
      context: { productId, storeId },
    });
    navigation.navigate('Product', { id: productId, slug });
  };

  const recommended = { recommendedProductIds, onRecommendedProductPress: openRecommended };
  return (
    <View style={[{ backgroundColor: value['color-background-primary'] }, isLarge && styles.card]}>
      <View
        style={isWide && [styles.columns, { gap: SpacingValue[isLarge ? 'space-medium' : 'space-x-large'] }]}
      >
        <Photos product={product} style={isWide && { width: isLarge ? '50%' : '60%' }}>
          {!isLarge && (
            <HeaderPDP
              product={product}
              variantId={choice.selectedVariant?.id}
              isTooltipVisible={isTooltipVisible}
            />
          )}
        </Photos>
        <View
          style={[
            isWide && styles.details,
            !isLarge && { paddingHorizontal: isWide ? 24 : 16, paddingTop: isWide ? top : 0 },
          ]}
        >
          <ProductDetails {...recommended} product={product} choice={choice} />
        </View>
      </View>
      <SectionBand {...recommended} product={product} />
    </View>
  );
}

type PhotosProps = { product: ProductRecord; style: StyleProp<ViewStyle>; children: ReactNode };

function Photos({ product, style, children }: PhotosProps) {
  const window = useWindowDimensions();
  const isLarge = useIsDesktop();
  const [{ width }, onLayout] = useLayout();
  // A browser's scrollbar leaves less than the window.
  const size = (!isLarge && width) || getImageAreaWidth(window.width);
  const images = useMemo(
    () => getProductImages(product, { width: size, height: size, qualityAuto: 'eco' }, true),
    [product, size],
  );
  return (
    <View onLayout={onLayout} style={style}>
      {children}
      <PhotosCarousel
        imageList={images}
        size={size}
        badges={product.badges}
        productType={product.productType}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, paddingTop: 24, paddingHorizontal: 24, paddingBottom: 24 },
  columns: { flexDirection: 'row' },
  details: { flex: 1 },
});
