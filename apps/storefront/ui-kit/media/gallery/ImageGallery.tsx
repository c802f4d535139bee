import { type Color, colorOf } from '@storefront/design/theme/colorOf';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ComponentProps, ComponentType } from 'react';
import { GalleryModal, type GalleryModalProps } from './GalleryModal';
import { ImageDetail } from './ImageDetail';
import { ImageGalleryHeader } from './ImageGalleryHeader';

type Props = GalleryModalProps &
  Pick<ComponentProps<typeof ImageDetail>, 'resizeMode' | 'imageStyle'> & {
    /** Addresses, of which the first one is shown. */
    images: string | string[];
    imageBackgroundColor?: Color;
    HeaderComponent?: ComponentType<{ onClose?: () => void }>;
    FooterComponent?: ComponentType;
  };

/** One full-screen picture, which can be zoomed. */
export function ImageGallery({
  images,
  overlayBackgroundColor = 'color-background-primary',
  imageBackgroundColor = 'color-background-secondary',
  HeaderComponent = ImageGalleryHeader,
  FooterComponent,
  resizeMode = 'cover',
  imageStyle,
  ...modal
}: Props) {
  const { value: theme } = useTheme();
  const [picture] = [images].flat();
  if (!picture) return null;

  return (
    <GalleryModal {...modal} overlayBackgroundColor={overlayBackgroundColor}>
      <HeaderComponent onClose={modal.onClose} />
      <ImageDetail
        source={picture}
        resizeMode={resizeMode}
        imageBackgroundColor={colorOf(theme, imageBackgroundColor)}
        imageStyle={imageStyle}
      />
      {FooterComponent && <FooterComponent />}
    </GalleryModal>
  );
}
