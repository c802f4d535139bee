import { platformOS } from '@platform/platformOS';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { usePages } from '@storefront/ui-kit/hooks/usePages';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { isUrlVideo } from '@storefront/ui-kit/media/mediaIds';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { memo } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PhotosCarouselArrows } from './components/PhotosCarouselArrows';
import { PhotosCarouselDots } from './components/PhotosCarouselDots';
import { RecommendedBadge } from './components/RecommendedBadge';
import { getProductFallbackImages } from './data/getProductFallbackImages';

type Props = {
  /** Media ids or addresses of photos and videos. */
  imageList: readonly string[];
  /** The side of the square. */
  size: number;
  style?: StyleProp<ViewStyle>;
  /** The size of the active dot. */
  indicatorSize?: number;
  /** The product's badges; "Recommended" shows as a ribbon on large screens. */
  badges?: readonly string[];
  optimizedDpr?: boolean;
  onItemPress?: () => void;
  /** Called when a swipe has come to rest on another photo. */
  onImageScroll?: () => void;
  productType?: ProductRecord['productType'];
};

const isWeb = platformOS === 'web';

/** A product's photos and videos, one at a time; a video plays while it is in view. */
export const PhotosCarousel = memo(function PhotosCarousel({
  imageList,
  size,
  style,
  indicatorSize,
  badges,
  optimizedDpr,
  onItemPress,
  onImageScroll,
  productType,
}: Props) {
  const { value } = useTheme();
  const isDesktop = useIsDesktop();
  const isSeveral = imageList.length > 1;
  const fallback = getProductFallbackImages(productType);
  /** The frame's side without its border. */
  const side = size - 2 * StyleSheet.hairlineWidth;
  const { list, page, goTo, paging } = usePages<string>({
    count: imageList.length,
    width: side,
    onSwipe: onImageScroll,
  });
  const dots = isSeveral && (
    <PhotosCarouselDots images={imageList} currentSlideIndex={page} indicatorSize={indicatorSize} />
  );

  return (
    <View style={isWeb && styles.sticky}>
      <View
        style={[
          styles.frame,
          { width: size, height: size, borderColor: value['color-basic-15'] },
          isDesktop && styles.rounded,
          style,
        ]}
      >
        {imageList.length ? (
          <IOFlatList
            ref={list}
            {...paging}
            data={imageList}
            keyExtractor={(media, index) => `${media}${index}`}
            renderItem={({ item, index }) => {
              const media = (
                <StoreMedia
                  mediaId={item || fallback}
                  fallbackId={fallback}
                  width={side}
                  height={side}
                  style={styles.media}
                  resizeMode="contain"
                  optimizedDpr={optimizedDpr}
                  autoPlayVideo
                  isInViewport={index === page}
                  disableFullScreenPlay
                />
              );
              // A press on a video plays it, so it gets no press of its own.
              if (!onItemPress || isUrlVideo(item)) return media;
              return (
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={`Photo ${index + 1} of ${imageList.length}`}
                  onPress={onItemPress}
                >
                  {media}
                </Pressable>
              );
            }}
            getItemLayout={(_, index) => ({ length: side, offset: index * side, index })}
            initialNumToRender={2}
            // Loads only the neighbours, as on a slow network the visible photo would wait for all the
            // others.
            windowSize={3}
            horizontal
            pagingEnabled={isSeveral}
            scrollEnabled={!isWeb}
            showsHorizontalScrollIndicator={false}
            style={{ backgroundColor: value['color-basic-0'] }}
          />
        ) : (
          <CdnImage id={fallback} width={side} height={side} resizeMode="contain" />
        )}
        {isSeveral && isWeb && (
          <PhotosCarouselArrows
            totalImages={imageList.length}
            currentSlideIndex={page}
            scrollToNextSlide={() => goTo(page + 1)}
            scrollToPreviousSlide={() => goTo(page - 1)}
            imageSize={size}
          />
        )}
        {!isWeb && dots}
        {badges && isDesktop && <RecommendedBadge badges={badges} />}
      </View>
      {isWeb && dots && <View style={[styles.below, { width: size }]}>{dots}</View>}
    </View>
  );
});

const styles = StyleSheet.create({
  // The photos stay in place while the details scroll.
  sticky: { position: 'sticky' as ViewStyle['position'], top: 0 },
  frame: { overflow: 'hidden', borderWidth: StyleSheet.hairlineWidth },
  rounded: { borderRadius: 16 },
  media: { borderRadius: 0 },
  below: { height: 56 },
});
