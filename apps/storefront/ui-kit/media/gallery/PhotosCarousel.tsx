import { platformOS } from '@platform/platformOS';
import { useSettledScroll } from '@platform/useSettledScroll';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo, useRef, useState } from 'react';
import { FlatList, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CdnImage } from '../CdnImage';
import { SlideArrows } from './SlideArrows';

type Props = {
  imageList: string[];
  /** Side of the square. */
  size: number;
  style?: StyleProp<ViewStyle>;
  optimizedDpr?: boolean;
  onItemPress?: () => void;
  /** A swipe came to rest on another picture. */
  onImageScroll?: () => void;
  slideIndex?: number;
};

/** Pictures in a square, one at a time. */
export function PhotosCarousel({
  imageList,
  size,
  style,
  optimizedDpr,
  onItemPress,
  onImageScroll,
  slideIndex = 0,
}: Props) {
  const { value: theme } = useTheme();
  const list = useRef<FlatList<string>>(null);
  const [current, setCurrent] = useState(slideIndex);
  const isSeveral = imageList.length > 1;
  const canSwipe = platformOS !== 'web';

  const goTo = (index: number) => {
    if (index < 0 || index >= imageList.length) return;
    setCurrent(index);
    list.current?.scrollToOffset({ offset: index * size });
  };
  const settled = useSettledScroll(({ contentOffset }) => {
    const index = Math.round(contentOffset.x / size);
    if (index === current) return;
    setCurrent(index);
    onImageScroll?.();
  });

  return (
    <View style={[styles.frame, { width: size, height: size }, style]}>
      <FlatList
        ref={list}
        {...settled}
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
