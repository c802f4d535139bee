import { platformOS } from '@platform/platformOS';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { carouselSide } from './carouselSide';
import { ImageCarouselModal } from './ImageCarouselModal';
import { ImageList } from './ImageList';

type Props = {
  /** Media ids or addresses. */
  images?: string[];
  imagesVisible?: number;
  /** Opens the carousel at this picture, whenever the value changes. */
  showImagePreview?: number;
  onImagePreviewModalClosed?: () => void;
};

/** Thumbnails that open in a carousel. */
export function ImageGalleryList({
  images = [],
  imagesVisible = 4,
  showImagePreview,
  onImagePreviewModalClosed,
}: Props) {
  const window = useWindowDimensions();
  const [openAt, setOpenAt] = useState<number | null>(null);

  useEffect(() => {
    if (showImagePreview !== undefined) setOpenAt(showImagePreview);
  }, [showImagePreview]);

  if (!images.length) return null;
  return (
    <View>
      <ImageList images={images} imagesVisible={imagesVisible} onImageClick={setOpenAt} />
      {openAt !== null && (
        <ImageCarouselModal
          visible
          images={images}
          selectedIndex={openAt}
          imageSize={carouselSide(window)}
          HeaderComponent={CornerClose}
          onClose={() => {
            setOpenAt(null);
            onImagePreviewModalClosed?.();
          }}
        />
      )}
    </View>
  );
}

/** The part of the close button that lies outside the carousel. */
const OVERHANG = 20;

/** A close button at the top right corner of the carousel, which is centred in the window. */
function CornerClose({ onClose }: { onClose?: () => void }) {
  const { value: theme } = useTheme();
  const window = useWindowDimensions();
  const side = carouselSide(window);
  const above = window.height - side;

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Close"
      hitSlop={8}
      onPress={onClose}
      style={[
        styles.close,
        {
          backgroundColor: theme['color-basic-alpha-75'],
          right: (window.width - side - OVERHANG) / 2,
          top: platformOS === 'android' ? above / 2 - OVERHANG : (above - OVERHANG) / 2,
        },
      ]}
    >
      <SvgIcon icon="Close" width={12} height={12} color="color-basic-0" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    zIndex: 1,
    padding: SpacingValue['space-x-small'],
    borderRadius: 20,
  },
});
