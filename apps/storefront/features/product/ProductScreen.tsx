import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Container } from '@storefront/design/layout/Container';
import { Provider } from '@storefront/design/Provider';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { CartTabFloating } from '@storefront/features/store/CartTabFloating';
import { TOOLTIP_DEFAULT_VALUE } from '@storefront/features/store/constants';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { StoreDeletedErrorSnackbarContextProvider } from '@storefront/features/store/data/StoreDeletedErrorSnackbarContext';
import { FloatingChat } from '@storefront/features/store/FloatingChat';
import { StoreDeleteErrorSnackbarProvider } from '@storefront/features/store/StoreDeleteErrorSnackbarProvider';
import { StoreProvider } from '@storefront/features/store/StoreProvider';
import { useApplyStoreTheme } from '@storefront/features/store/useApplyStoreTheme';
import { useShowTimeBasedTooltip } from '@storefront/navigation/nudges/useShowTimeBasedTooltip';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ProductLayout } from './components/ProductLayout';
import { ProductScreenLoader } from './components/ProductScreenLoader';
import { StoreDeletedProductComp } from './components/StoreDeletedProductComp';
import { useProductPage } from './data/useProductPage';
import { getSlugFromPath, getVariantIdFromPath } from './logic/routeAddress';

type Props = NativeStackScreenProps<SharedRoutes, 'Product'>;

/** One product of a store, opened inside the store or on top of the home. */
export function ProductScreen({ route }: Props) {
  const { id, slug, variantId } = route.params;
  const visits = useVisits(route.params);
  return (
    <>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <AsyncComponent fallback={ProductScreenLoader}>
        <StoreProvider slug={slug || getSlugFromPath()}>
          <StoreDeletedErrorSnackbarContextProvider>
            <ProductScreenContent
              productId={id}
              variantId={variantId || getVariantIdFromPath(route.path)}
              visits={visits}
            />
          </StoreDeletedErrorSnackbarContextProvider>
        </StoreProvider>
      </AsyncComponent>
    </>
  );
}

/**
 * Counts how often the page was opened. A link to the product in front gives its page new params, even if
 * they are equal.
 */
function useVisits(params: object) {
  const [visit, setVisit] = useState({ params, count: 1 });
  if (visit.params !== params) setVisit({ params, count: visit.count + 1 });
  return visit.count;
}

type ContentProps = { productId: string; variantId?: string; visits: number };

function ProductScreenContent({ visits, ...product }: ContentProps) {
  const { slug, storeId, settings, enabled } = useStoreInfo();
  const theme = useApplyStoreTheme(slug, settings.brandColor);
  const isNew = useGetConfigInfo()?.isNewServicesEnabled;
  const list = useRef<ScrollViewInstance>(null);
  const { isTooltipVisible, onDismissTooltip } = useChatTooltip();

  useEffect(
    () =>
      fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.VIEW_CONTENT, {
        content_name: META_PIXEL_CONTENT_NAME.PRODUCT_VIEW,
      }),
    [],
  );

  const scrollToTop = () => list.current?.scrollTo({ y: 0, animated: true });
  const beginAnew = useEffectEvent(scrollToTop);
  useEffect(() => {
    if (visits > 1) beginAnew();
  }, [visits]);

  return (
    <Provider theme={theme}>
      <View style={styles.screen}>
        <Page list={list} onScroll={onDismissTooltip}>
          {enabled === false ? (
            <StoreDeletedProductComp />
          ) : (
            <ProductDataContent
              {...product}
              visits={visits}
              isTooltipVisible={isTooltipVisible}
              scrollToTop={scrollToTop}
            />
          )}
        </Page>
        <CartTabFloating />
        {isNew && settings.backgroundImageId && (
          <FloatingChat storeId={storeId} storeImage={settings.backgroundImageId} disableSnackBarOffset />
        )}
        <StoreDeleteErrorSnackbarProvider addBottomMargin addBottomPadding />
      </View>
    </Provider>
  );
}

type DataProps = ContentProps & { isTooltipVisible: boolean; scrollToTop: () => void };

function ProductDataContent({ productId, visits, ...rest }: DataProps) {
  const { slug } = useStoreInfo();
  const { product, recommendedProductIds } = useProductPage(slug, productId);
  if (!product) return <ProductScreenLoader />;
  return (
    <ProductLayout
      // A new visit selects the variant of its link again.
      key={visits}
      {...rest}
      product={product}
      recommendedProductIds={recommendedProductIds}
    />
  );
}

/** Shares its counter with the store's front, as a shopper sees one of the two. */
function useChatTooltip() {
  const { KEY, START_TIME, DISMISS_AFTER, LIFETIME_DISPLAY_COUNT, SESSION_DISPLAY_COUNT } =
    TOOLTIP_DEFAULT_VALUE;
  const tooltip = useShowTimeBasedTooltip({
    key: KEY,
    value: true,
    startTime: START_TIME,
    dismissAfter: DISMISS_AFTER,
    lifetimeDisplayCount: LIFETIME_DISPLAY_COUNT,
    sessionDisplayCount: SESSION_DISPLAY_COUNT,
  });
  const { onMountTooltip } = tooltip;
  useEffect(() => onMountTooltip(), [onMountTooltip]);
  return tooltip;
}

type PageProps = {
  list: RefObject<ScrollViewInstance | null>;
  onScroll: () => void;
  children: ReactNode;
};

/** A scrolling page that ends above the cart's bar. */
function Page({ list, onScroll, children }: PageProps) {
  const { value } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isLarge = useIsDesktop();
  const { storeId } = useStoreInfo();
  const hasItems = useLocalCart(storeId, cart => cart.items.length > 0);
  const { 'space-medium': medium, 'space-xx-large': step } = SpacingValue;
  return (
    <IOScrollView
      ref={list}
      bounces={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={{
        backgroundColor: value[isPlatform('web') ? 'color-background-secondary' : 'color-background-primary'],
      }}
      contentContainerStyle={styles.page}
    >
      <Container
        disableGutters={!isLarge}
        style={[
          styles.page,
          isLarge && { paddingTop: medium },
          { paddingBottom: 2 * step + (hasItems ? step + bottom : 0) },
        ]}
      >
        {children}
      </Container>
    </IOScrollView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 }, page: { flexGrow: 1 } });
