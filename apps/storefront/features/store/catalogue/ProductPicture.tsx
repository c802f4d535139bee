import { useTheme } from '@storefront/design/theme/useTheme';
import { getProductFallbackImages } from '@storefront/features/product/data/getProductFallbackImages';
import { getProductMainImageUrl } from '@storefront/features/product/data/getProductMainImageUrl';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import type { DimensionValue, ViewStyle } from 'react-native';
import type { ProductRecord } from '../data/CatalogView';

type Props = {
  product: ProductRecord;
  width: DimensionValue;
  height: number;
  /** The size and quality requested from the media host. */
  request: { width: number; height: number; qualityAuto?: string };
  style?: ViewStyle;
  testID: string;
};

/** A product's first photo, or the placeholder for its type. */
export function ProductPicture({ product, width, height, request, style, testID }: Props) {
  const { value } = useTheme();
  const fallback = getProductFallbackImages(product.productType);
  const url = getProductMainImageUrl(product, request, true);
  return (
    <StoreMedia
      mediaId={url ?? fallback}
      fallbackId={fallback}
      disableVideoPlay
      resizeMode="cover"
      testID={testID}
      style={[
        { width, height, backgroundColor: value[url ? 'color-basic-0' : 'color-secondary-light'] },
        style,
      ]}
    />
  );
}
