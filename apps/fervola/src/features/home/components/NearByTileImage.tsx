import images from '@fervola/design/icons';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  width: number;
  height: number;
  imageSrc?: string | null;
  offerOverlayTitle?: string | null;
  customImageStyles?: StyleProp<ImageStyle>;
  offerOverlayCustomStyle?: StyleProp<ViewStyle>;
};

/** A restaurant's picture, with its offer along the lower edge. */
export const NearByTileImage = ({
  width,
  height,
  imageSrc,
  offerOverlayTitle,
  customImageStyles,
  offerOverlayCustomStyle,
}: Props) => (
  <View style={{ width, height }}>
    {imageSrc ? (
      <ImageWithLoader
        imageUrl={formatCloudinaryUrl(imageSrc, width)}
        width={width}
        height={height}
        resizeMode="cover"
        customStyles={customImageStyles}
      />
    ) : (
      <StaticImage imageSrc={images.placeholder} imageStyle={[{ width, height }, customImageStyles]} />
    )}
    {!!offerOverlayTitle && (
      <LinearGradient
        pointerEvents="none"
        colors={GRADIENT_COLORS.linear}
        style={[styles.offer, offerOverlayCustomStyle]}
      >
        <Text
          variant="discount_Header_H2"
          color="background_Primary"
          numberOfLines={1}
          style={styles.offerText}
        >
          {offerOverlayTitle}
        </Text>
      </LinearGradient>
    )}
  </View>
);

const styles = StyleSheet.create({
  offer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 24,
    paddingHorizontal: 8,
    paddingBottom: 6,
  },
  offerText: { textTransform: 'none' },
});
