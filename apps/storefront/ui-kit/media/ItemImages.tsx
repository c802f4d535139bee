import { useTheme } from '@storefront/design/theme/useTheme';
import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CdnImage } from './CdnImage';

const IMG_SIZE = 44;
const IMG_MULTIPLIER = 10;

type Props = { imageIds?: string[]; imageDisplayCount?: number };

/** The first few pictures of an order, overlapping each other. */
export const ItemImages = memo(function ItemImages({ imageIds = [], imageDisplayCount = 2 }: Props) {
  const { value: theme } = useTheme();
  if (imageIds.length < 2) {
    return (
      <View style={styles.single}>
        <Picture id={imageIds[0]} />
      </View>
    );
  }

  return (
    <View style={styles.several}>
      {imageIds.slice(0, imageDisplayCount).map((id, at) => {
        const offset = at * IMG_MULTIPLIER;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: two items may show the same picture
            key={at}
            style={[
              styles.frame,
              { top: offset, left: offset, zIndex: offset, borderColor: theme['color-basic-0'] },
            ]}
          >
            <Picture id={id} />
          </View>
        );
      })}
    </View>
  );
});

const Picture = ({ id }: { id?: string }) => (
  <CdnImage
    id={id}
    fallbackId={PRODUCT_IMG_FALLBACK}
    width={IMG_SIZE}
    height={IMG_SIZE}
    style={styles.picture}
  />
);

const styles = StyleSheet.create({
  single: { width: IMG_SIZE, height: IMG_SIZE },
  several: { width: IMG_SIZE + IMG_MULTIPLIER, height: IMG_SIZE + IMG_MULTIPLIER },
  frame: { position: 'absolute', borderWidth: 1, borderRadius: 8 },
  picture: { borderRadius: 6 },
});
