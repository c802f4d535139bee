import { Text } from '@storefront/design/text/Text';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getProductImages } from '../../data/getProductImages';
import { PhotosCarousel } from '../../PhotosCarousel';
import { type SheetProps, VariantOptionsSelection } from './VariantOptionsSelection';

const PHOTO = 420;

/** The choice of a variant below the product's name; on a wide window with the photos. */
export function VariantOptions(props: SheetProps) {
  const { product } = props;
  const isWide = useIsDesktopWeb();
  const choice = (
    <View style={[styles.choice, isWide && styles.besidePhotos]}>
      <Text category="h3" color="highest" numberOfLines={2} role="heading">
        {product.name}
      </Text>
      <VariantOptionsSelection {...props} />
    </View>
  );
  if (!isWide) return choice;
  return (
    <View style={styles.wide}>
      <Photos product={product} />
      {choice}
    </View>
  );
}

function Photos({ product }: Pick<SheetProps, 'product'>) {
  const photos = useMemo(
    () => getProductImages(product, { width: PHOTO, height: PHOTO, qualityAuto: 'eco' }, true),
    [product],
  );
  return (
    <View style={styles.photos}>
      <PhotosCarousel
        imageList={photos}
        size={PHOTO}
        badges={product.badges}
        productType={product.productType}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { gap: 20, flexShrink: 1 },
  besidePhotos: { flex: 1 },
  wide: { flexDirection: 'row', gap: 24, width: 784 },
  photos: { width: PHOTO },
});
