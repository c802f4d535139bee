import { useTheme } from '@storefront/design/theme/useTheme';
import { PhotosCarousel } from '@storefront/features/product/PhotosCarousel';
import { PRODUCT_IMAGE_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { startPerfMarker, stopPerfMarker } from '@storefront/shell/performance';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { CardPart } from './CardPart';
import { fireARDEvent } from './fireARDEvent';
import type { CardProps } from './ProductWidgetContent';
import { isLargeCard } from './productCardData';

export const PRODUCT_WIDGET_PERF_EVENTS = { WIDGET_IMAGE: 'product_widget_image' };

/** All photos of a product on a large card; the main one on a small card. */
export function ProductWidgetImage({
  widgetDetails,
  layoutWidth,
  analyticsData,
  onStartAnimation,
  onStopAnimation,
  navigateToPDP,
}: Omit<CardProps, 'navigateToStore'>) {
  const { value } = useTheme();
  const window = useWindowDimensions();
  const { data } = widgetDetails;

  const press = () => {
    fireARDEvent('WIDGET_IMAGE', 'CLICK', analyticsData);
    navigateToPDP();
  };
  const tell = (isInView: boolean) => isInView && fireARDEvent('WIDGET_IMAGE', 'IMPRESSION', analyticsData);

  if (isLargeCard(widgetDetails) && layoutWidth) {
    return (
      <InView onChange={tell}>
        <PhotosCarousel
          imageList={getMediaAssets(data)}
          size={layoutWidth}
          indicatorSize={5}
          optimizedDpr
          style={styles.photos}
          onItemPress={press}
          onImageScroll={() => fireARDEvent('WIDGET_IMAGE_SCROLL', 'IMPRESSION', analyticsData)}
        />
      </InView>
    );
  }

  if (!data?.image) return null;
  const side = layoutWidth || window.width - 32;
  const size = { width: side, height: side };
  const marker = `${data.id}_${PRODUCT_WIDGET_PERF_EVENTS.WIDGET_IMAGE}`;
  return (
    <InView onChange={tell}>
      <CardPart
        testID="product-image"
        accessibilityLabel={data.name}
        onPressIn={onStartAnimation}
        onPressOut={onStopAnimation}
        onPress={press}
      >
        <StoreMedia
          mediaId={getMediaUrl(data.image, size, true)}
          fallbackId={getMediaUrl(PRODUCT_IMAGE_FALLBACK, size, true)}
          {...size}
          style={[styles.photo, { borderColor: value['color-basic-5'] }]}
          optimizedDpr
          disableVideoPlay
          startPerfMarker={() => startPerfMarker(marker)}
          stopPerfMarker={() => stopPerfMarker(marker)}
        />
      </CardPart>
    </InView>
  );
}

const styles = StyleSheet.create({
  photos: { borderRadius: 16 },
  photo: { borderRadius: 10, borderWidth: 1 },
});
