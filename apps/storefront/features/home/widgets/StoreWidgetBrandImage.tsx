import { Surface } from '@storefront/design/layout/Surface';
import { STORE_BRAND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { memo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type Props = {
  brandImage?: string;
  /** Its width and height set the tile's size, by default 40 each. */
  imageStyle?: StyleProp<ImageStyle>;
  surfaceStyle?: StyleProp<ViewStyle>;
};

const SIDE = 40;

/** The logo of a store, as a tile in the corner of its picture. */
export const StoreWidgetBrandImage = memo(function StoreWidgetBrandImage({
  brandImage,
  imageStyle,
  surfaceStyle,
}: Props) {
  const { width = SIDE, height = SIDE } = StyleSheet.flatten(imageStyle) ?? {};
  const size = { width: Number(width), height: Number(height) };
  return (
    <Surface
      color="color-basic-5"
      elevation={2}
      renderToHardwareTextureAndroid
      shouldRasterizeIOS
      style={[styles.tile, surfaceStyle]}
    >
      <CdnImage
        id={getMediaUrl(brandImage, size, true)}
        fallbackId={STORE_BRAND_FALLBACK}
        {...size}
        style={[styles.picture, imageStyle]}
      />
    </Surface>
  );
});

const styles = StyleSheet.create({
  tile: { position: 'absolute', left: 8, bottom: 8, borderRadius: 8 },
  picture: { borderRadius: 8 },
});
