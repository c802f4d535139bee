import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type GridProps = { images: readonly string[]; imageHeight: number };

/** Two wide pictures with two small ones between them; the place of a missing one stays empty. */
export const LargeWidgetBrandImageGrid = ({ images, imageHeight }: GridProps) => (
  <View style={[styles.row, { height: imageHeight }]}>
    <LargeWidgetBrandImage imageUrl={images[0]} imageHeight={imageHeight} style={styles.wide} />
    <View style={styles.middle}>
      <LargeWidgetBrandImage imageUrl={images[1]} imageHeight={imageHeight / 2} style={styles.half} />
      <LargeWidgetBrandImage imageUrl={images[2]} imageHeight={imageHeight / 2} style={styles.half} />
    </View>
    <LargeWidgetBrandImage imageUrl={images[3]} imageHeight={imageHeight} style={styles.wide} />
  </View>
);

type ImageProps = { imageUrl: string | undefined; imageHeight: number; style?: StyleProp<ViewStyle> };

export const LargeWidgetBrandImage = ({ imageUrl, imageHeight, style }: ImageProps) => (
  <View style={style}>
    <CdnImage id={getMediaUrl(imageUrl, { height: imageHeight }, true)} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1 },
  wide: { flex: 2 },
  middle: { flex: 1, gap: 1 },
  half: { flex: 1 },
});
