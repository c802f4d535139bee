import { platformOS } from '@platform/platformOS';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePages } from '../../hooks/usePages';
import { CdnImage } from '../CdnImage';
import { SlideArrows } from './SlideArrows';

type Props = {
  imageList: string[];
  /** The side of the square. */
  size: number;
  style?: StyleProp<ViewStyle>;
  optimizedDpr?: boolean;
  onItemPress?: () => void;
  /** Called when a swipe has come to rest on another picture. */
  onImageScroll?: () => void;
  slideIndex?: number;
};

/** Pictures in a square, one at a time. */
export function GalleryCarousel({
  imageList,
  size,
  style,
  optimizedDpr,
  onItemPress,
  onImageScroll,
  slideIndex = 0,
}: Props) {
  const { value: theme } = useTheme();
  const isSeveral = imageList.length > 1;
  const canSwipe = platformOS !== 'web';

  const {
    list,
    page: current,
    goTo,
    paging,
  } = usePages<string>({ count: imageList.length, width: size, first: slideIndex, onSwipe: onImageScroll });

  return (
    <View style={[styles.frame, { width: size, height: size }, style]}>
      <FlatList
        ref={list}
        {...paging}
        data={imageList}
        horizontal
        pagingEnabled={isSeveral}
        scrollEnabled={canSwipe}
        showsHorizontalScrollIndicator={false}
        style={{ backgroundColor: theme['color-basic-0'] }}
        initialScrollIndex={slideIndex}
        getItemLayout={(_, index) => ({ length: size, offset: index * size, index })}
        keyExtractor={(id, index) => `${id}${index}`}
        renderItem={({ item, index }) => (
          <Page
            id={item}
            size={size}
            label={`Photo ${index + 1} of ${imageList.length}`}
            optimizedDpr={optimizedDpr}
            onPress={onItemPress}
          />
        )}
      />
      {isSeveral && (
        <SlideArrows
          totalImages={imageList.length}
          currentSlideIndex={current}
          scrollToNextSlide={() => goTo(current + 1)}
          scrollToPreviousSlide={() => goTo(current - 1)}
          imageSize={size}
        />
      )}
    </View>
  );
}

const GUTTER = SpacingValue['space-small'];

type PageProps = {
  id: string;
  size: number;
  label: string;
  optimizedDpr?: boolean;
  onPress?: () => void;
};

const Page = memo(function Page({ id, size, label, optimizedDpr, onPress }: PageProps) {
  const Frame = onPress ? Pressable : View;
  const side = size - 2 * StyleSheet.hairlineWidth - 2 * GUTTER;
  return (
    <View style={[styles.page, { width: size, height: size }]}>
      <Frame
        accessibilityRole={onPress ? 'button' : 'image'}
        accessibilityLabel={label}
        {...(onPress && { onPress })}
        style={styles.picture}
      >
        <CdnImage
          id={id}
          width={side}
          height={side}
          resizeMode="contain"
          showLoader
          optimizedDpr={optimizedDpr}
        />
      </Frame>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { borderRadius: 24, overflow: 'hidden' },
  page: { alignItems: 'center', justifyContent: 'center' },
  picture: { borderRadius: 16, overflow: 'hidden' },
});
