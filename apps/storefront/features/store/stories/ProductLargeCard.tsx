import { Text } from '@storefront/design/text/Text';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ProductPrice } from '../components/catalog/ProductPrice';
import type { ProductRecord } from '../data/CatalogView';

type Props = {
  item: ProductRecord;
  imageSize: number;
  onProductPress: () => void;
  renderCustomCTA: () => ReactNode;
};

/** A product in a row: its picture beside its name, price and button. */
export function ProductLargeCard({ item, imageSize, onProductPress, renderCustomCTA }: Props) {
  return (
    // No button for screen readers: it holds one that does the same.
    <Pressable accessible={false} tabIndex={-1} onPress={onProductPress} style={styles.card}>
      <StoreMedia
        mediaId={getMediaAssets(item)[0]}
        disableVideoPlay
        style={[styles.picture, { width: imageSize, height: imageSize }]}
      />
      <View style={styles.details}>
        <View style={styles.texts}>
          <Text category="b1" weight="bold" numberOfLines={2}>
            {item.name}
          </Text>
          <ProductPrice price={item.discountedPrice ?? item.price} />
        </View>
        {renderCustomCTA()}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  details: { flex: 1, justifyContent: 'space-between' },
  texts: { gap: 4 },
});
