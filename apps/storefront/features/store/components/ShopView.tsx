import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { useCachedData } from '@storefront/shell/dataCache/useCachedData';
import { endCustomEvent, TREVIK_EVENTS } from '@storefront/shell/performance';
import { ErrorView, ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { type ComponentProps, useCallback, useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboutSection } from '../about/AboutSection';
import type { CatalogMeasureRef } from '../catalogue/CatalogMeasures';
import { ShopCatalog } from '../catalogue/ShopCatalog';
import { CatalogView } from '../data/CatalogView';
import { useStoreInfo } from '../data/StoreContext';
import { StoreClosedContent } from '../StoreClosedContent';
import { InstagramScrollWidget } from '../sections/InstagramScrollWidget';
import { MyLinks } from '../sections/MyLinks';
import { ShopFooter } from '../sections/ShopFooter';
import { ShopFrontCoupons } from '../sections/ShopFrontCoupons';
import { CatalogLoader } from './CatalogLoader';
import { CatalogGate } from './front/CatalogGate';
import { ShopFront } from './front/ShopFront';

export type ViewType = 'catalog' | 'links';

type Props = ComponentProps<typeof ShopFront> & {
  catalogMeasureRef: CatalogMeasureRef;
  /** The part of the store that a link asks for. */
  viewTypeParam?: string;
  setSelectedViewType?: (type: ViewType) => void;
};

/** The store's front as one long page. */
export function ShopView({ catalogMeasureRef, viewTypeParam, setSelectedViewType, ...front }: Props) {
  const { slug, enabled, layoutConfig, userMetadata } = useStoreInfo();
  const { value } = useTheme();
  const screen = useScreenSize();
  const isWide = screen === ScreenSize.Medium || screen === ScreenSize.Large;
  // Given to the error boundary of the links, so that they are loaded again together with the catalogue.
  const catalogue = useCachedData(CatalogView({ storeSlug: slug }));
  const band = <View style={[styles.band, { backgroundColor: value['color-basic-15'] }]} />;

  useEffect(() => {
    endCustomEvent(TREVIK_EVENTS.LOAD_TIME.STORE_FRONT);
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.VIEW_CONTENT, {
      content_name: META_PIXEL_CONTENT_NAME.STORE_VIEW,
    });
  }, []);
  const showView = useCallback((type: ViewType) => setSelectedViewType?.(type), [setSelectedViewType]);
  // In a layout effect, as the links' own effect switches back when there are none.
  useLayoutEffect(() => {
    if (viewTypeParam === 'links') setSelectedViewType?.(viewTypeParam);
  }, [viewTypeParam, setSelectedViewType]);

  return (
    <View style={styles.page}>
      <Surface elevation={0} style={[styles.body, isWide && styles.rounded]}>
        <ShopFront {...front} />
        {band}
        <WidgetBoundary fallback={<CatalogPlace />} record={catalogue}>
          <MyLinks toggleViewType={showView} />
        </WidgetBoundary>
        {enabled === false ? (
          <StoreClosedContent flex={1} />
        ) : (
          // If only the catalogue fails, the rest of the front stays. The failure disappears when another
          // page has loaded the catalogue.
          <ResetErrorBoundary
            record={catalogue}
            renderFailure={failure => <ErrorView {...failure} applyInset={false} />}
          >
            <AsyncComponent fallback={CatalogPlace}>
              <CatalogGate storeSlug={slug}>
                <ShopFrontCoupons />
                <ShopCatalog
                  catalogMeasureRef={catalogMeasureRef}
                  layout={layoutConfig?.listing ?? 'LIST'}
                  showAddToCart={!userMetadata?.userExperiments?.isSfXpEnabled}
                />
                {band}
              </CatalogGate>
            </AsyncComponent>
          </ResetErrorBoundary>
        )}
        <InstagramScrollWidget />
        <AboutSection />
        {enabled !== false && <ShopFooter />}
      </Surface>
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
    </View>
  );
}

const CatalogPlace = () => (
  <View style={styles.place}>
    <CatalogLoader />
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  body: { flexGrow: 1 },
  rounded: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  band: { height: 8 },
  place: { padding: 16 },
});
