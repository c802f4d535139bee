import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  calculateSlidingIndicator,
  INDICATOR_SIZE,
  INDICATORS_TO_SHOW,
} from '../logic/calculateSlidingIndicator';

type Props = {
  images: readonly string[];
  currentSlideIndex: number;
  /** The size of the active dot. */
  indicatorSize?: number;
};

export const PhotosCarouselDots = memo(function PhotosCarouselDots({
  images,
  currentSlideIndex,
  indicatorSize = INDICATOR_SIZE.X,
}: Props) {
  const { value } = useTheme();
  return (
    <View style={styles.band} pointerEvents="none">
      <View style={[styles.pill, { backgroundColor: value['color-basic-0'] }]}>
        {images.slice(0, INDICATORS_TO_SHOW).map((_, index) => {
          const place = { index, currentSlideIndex, totalImages: images.length };
          const [size, active] = calculateSlidingIndicator(place);
          const isActive = index === active;
          const side = isActive ? indicatorSize : size;
          return (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
              key={index}
              style={{
                width: side,
                height: side,
                marginHorizontal: size,
                borderRadius: size,
                backgroundColor: value[isActive ? 'color-primary' : 'color-basic-30'],
              }}
            />
          );
        })}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 16,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pill: { height: 24, flexDirection: 'row', alignItems: 'center', borderRadius: 24, opacity: 0.8 },
});
