import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Surface } from '@storefront/design/layout/Surface';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { useTheme } from '@storefront/design/theme/useTheme';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { endCustomEvent, TREVIK_EVENTS } from '@storefront/shell/performance';
import { ResetErrorBoundary } from '@storefront/ui-kit/errors/ResetErrorBoundary';
import { FocusAwareStatusBar } from '@storefront/ui-kit/focus/FocusAwareStatusBar';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { AsyncComponent } from '@storefront/ui-kit/widgets/AsyncComponent';
import { type Ref, useEffect, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import type { CatalogMeasureRef } from '../catalogue/CatalogMeasures';
import { ShopCatalog } from '../catalogue/ShopCatalog';
import { CatalogLoader } from '../components/CatalogLoader';
import { CatalogGate } from '../components/front/CatalogGate';
import { StorefrontNavBar } from '../components/nav-bar/StorefrontNavBar';
import { useStoreInfo } from '../data/StoreContext';
import { StoreClosedContent } from '../StoreClosedContent';
import { ShopFooter } from '../sections/ShopFooter';
import { ShopFrontCoupons } from '../sections/ShopFrontCoupons';
import { InstagramWidgetLoader } from '../stories/InstagramWidgetLoader';
import { StoreStories } from '../stories/StoreStories';
import { ShopFront } from './ShopFront';
import { StoreOnboardingBottomsheet } from './StoreOnboardingBottomsheet';
import { useAutoplayOnboarding } from './useAutoplayOnboarding';

type Props = {
  catalogMeasureRef: CatalogMeasureRef;
  /** A reference to the box around the nav bar. */
  handlerRef: Ref<HostInstance>;
  /** Called when that box has been laid out. */
  setNavbarLayout: () => void;
  setDeliveryInfoOffset: (offset: number) => void;
  storyId?: string;
};

/** The store's front as one page, with the tabs of its pages below the card. */
export function ShopView({
  catalogMeasureRef,
  handlerRef,
  setNavbarLayout,
  setDeliveryInfoOffset,
  storyId,
}: Props) {
  const { value } = useTheme();
  const { storeId, slug, enabled, highlights, coupons, layoutConfig, userMetadata } = useStoreInfo();
  const screen = useScreenSize();
  const isLarge = screen === ScreenSize.Large;
  const isOpen = enabled !== false;
  const [isWelcomed, setIsWelcomed] = useState(useAutoplayOnboarding());

  useEffect(() => {
    endCustomEvent(TREVIK_EVENTS.LOAD_TIME.STORE_FRONT);
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.VIEW_CONTENT, {
      content_name: META_PIXEL_CONTENT_NAME.STORE_VIEW,
    });
  }, []);

  return (
    <View style={styles.page}>
      <Surface
        elevation={0}
        style={[styles.page, (isLarge || screen === ScreenSize.Medium) && styles.rounded]}
      >
        <ShopFront setDeliveryInfoOffset={setDeliveryInfoOffset} />
        <Display lt={ScreenSize.Medium}>
          <View ref={handlerRef} collapsable={false} style={styles.navBar}>
            <StorefrontNavBar onLayout={setNavbarLayout} />
          </View>
        </Display>
        {!isLarge && (
          <WidgetBoundary fallback={<InstagramWidgetLoader />}>
            <CatalogGate storeSlug={slug}>
              <StoreStories highlights={highlights} storeId={storeId} slug={slug} storyId={storyId} />
            </CatalogGate>
          </WidgetBoundary>
        )}
        {isOpen ? (
          <>
            <ShopFrontCoupons />
            {(coupons?.length || highlights.length > 0) && (
              <DashBorderLine borderColor={value['color-basic-15']} />
            )}
            <ResetErrorBoundary>
              <AsyncComponent fallback={CatalogLoader}>
                <CatalogGate storeSlug={slug}>
                  <ShopCatalog
                    catalogMeasureRef={catalogMeasureRef}
                    layout={layoutConfig?.listing ?? 'LIST'}
                    showAddToCart={!userMetadata?.userExperiments?.isSfXpEnabled}
                  />
                </CatalogGate>
              </AsyncComponent>
            </ResetErrorBoundary>
          </>
        ) : (
          <StoreClosedContent flex={1} />
        )}
      </Surface>
      {isOpen && <ShopFooter />}
      <FocusAwareStatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      {isWelcomed && isOpen && <StoreOnboardingBottomsheet onClose={setIsWelcomed} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  rounded: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  navBar: { marginBottom: 16 },
});
