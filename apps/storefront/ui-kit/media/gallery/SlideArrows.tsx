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
  /** The side of the square on which the arrows lie. */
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

  const arrow = (side: 'left' | 'right', label: string, onPress: () => void) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={12}
      onPress={onPress}
      style={[styles.arrow, styles[side], place]}
    >
      <SvgIcon
        icon={side === 'left' ? 'ChevronLeft' : 'ChevronRight'}
        width={20}
        height={20}
        color="color-basic-0"
      />
    </Pressable>
  );

  return (
    <>
      {currentSlideIndex > 0 && arrow('left', 'Previous photo', scrollToPreviousSlide)}
      {currentSlideIndex < totalImages - 1 && arrow('right', 'Next photo', scrollToNextSlide)}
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
