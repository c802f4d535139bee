import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { carouselSide } from './carouselSide';
import { GalleryCarousel } from './GalleryCarousel';
import { GalleryModal, type GalleryModalProps } from './GalleryModal';
import { ImageGalleryHeader } from './ImageGalleryHeader';

type Props = GalleryModalProps & {
  /** Media ids or addresses. */
  images: string | string[];
  selectedIndex?: number;
  /** The carousel's side; by default as large as the window allows. */
  imageSize?: number;
  HeaderComponent?: ComponentType<{ onClose?: () => void }>;
  FooterComponent?: ComponentType;
};

export function ImageCarouselModal({
  images,
  selectedIndex = 0,
  imageSize,
  overlayBackgroundColor = 'color-overlay-secondary',
  HeaderComponent = ImageGalleryHeader,
  FooterComponent,
  ...modal
}: Props) {
  const window = useWindowDimensions();
  const pictures = [images].flat();
  if (!pictures.length) return null;

  return (
    <GalleryModal {...modal} overlayBackgroundColor={overlayBackgroundColor} style={styles.body}>
      <HeaderComponent onClose={modal.onClose} />
      <GalleryCarousel
        imageList={pictures}
        size={imageSize || carouselSide(window)}
        slideIndex={selectedIndex}
      />
      {FooterComponent && <FooterComponent />}
    </GalleryModal>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: SpacingValue['space-medium'] },
});
