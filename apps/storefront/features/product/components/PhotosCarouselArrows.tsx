import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Pressable, StyleSheet } from 'react-native';

type Props = {
  totalImages: number;
  currentSlideIndex: number;
  scrollToNextSlide: () => void;
  scrollToPreviousSlide: () => void;
  /** The height of the frame, in which the arrows are centred. */
  imageSize: number;
};

export function PhotosCarouselArrows({
  totalImages,
  currentSlideIndex,
  scrollToNextSlide,
  scrollToPreviousSlide,
  imageSize,
}: Props) {
  const { value } = useTheme();
  const place = { top: imageSize / 2 - SIDE / 2, backgroundColor: value['color-basic-15'] };
  return (
    <>
      {currentSlideIndex > 0 && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Previous photo"
          onPress={scrollToPreviousSlide}
          style={[styles.arrow, styles.left, place]}
        >
          <SvgIcon icon="ArrowLeft" width={12} height={12} />
        </Pressable>
      )}
      {currentSlideIndex < totalImages - 1 && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Next photo"
          onPress={scrollToNextSlide}
          style={[styles.arrow, styles.right, place]}
        >
          <SvgIcon icon="ArrowRight" width={12} height={12} />
        </Pressable>
      )}
    </>
  );
}

const SIDE = 32;

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    zIndex: 1,
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.9,
  },
  left: { left: 0, borderTopRightRadius: 16, borderBottomRightRadius: 16 },
  right: { right: 0, borderTopLeftRadius: 16, borderBottomLeftRadius: 16 },
});
