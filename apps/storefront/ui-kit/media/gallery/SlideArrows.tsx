import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

type Props = {
  totalImages: number;
  currentSlideIndex: number;
  scrollToNextSlide: () => void;
  scrollToPreviousSlide: () => void;
  /** Side of the square that they stand on. */
  imageSize: number;
};

export const SlideArrows = memo(function SlideArrows({
  totalImages,
  currentSlideIndex,
  scrollToNextSlide,
  scrollToPreviousSlide,
  imageSize,
}: Props) {
  const { value: theme } = useTheme();
  const place = {
    top: imageSize / 2 - SpacingValue['space-medium'],
    backgroundColor: theme['color-basic-alpha-75'],
  };

  return (
    <>
      {currentSlideIndex > 0 && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Previous photo"
          hitSlop={12}
          onPress={scrollToPreviousSlide}
          style={[styles.arrow, styles.left, place]}
        >
          <SvgIcon icon="ChevronLeft" width={20} height={20} color="color-basic-0" />
        </Pressable>
      )}
      {currentSlideIndex < totalImages - 1 && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Next photo"
          hitSlop={12}
          onPress={scrollToNextSlide}
          style={[styles.arrow, styles.right, place]}
        >
          <SvgIcon icon="ChevronRight" width={20} height={20} color="color-basic-0" />
        </Pressable>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    zIndex: 1,
    width: 24,
    height: 24,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 4 },
  right: { right: 4 },
});
