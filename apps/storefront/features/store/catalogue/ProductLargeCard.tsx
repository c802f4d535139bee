import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductCardCta } from './ProductCardCta';
import type { ProductCardProps } from './ProductCardProps';
import { ProductFacts } from './ProductFacts';
import { ProductPicture } from './ProductPicture';
import { ProductPressable } from './ProductPressable';
import { ProductPrice } from './ProductPrice';
import { RecommendedBadge } from './RecommendedBadge';

const ASKED = { width: 165, height: 165, qualityAuto: 'good' };

/** A product in a row: its picture, with the details beside it. */
export const ProductLargeCard = memo(function ProductLargeCard({
  item,
  imageSize = 165,
  hideOriginalPrice,
  hideBadge,
  hideVariants,
  onProductPress,
  sfWidget,
  onItemAddCallback,
  renderCustomCTA,
}: ProductCardProps) {
  const { value } = useTheme();
  return (
    <ProductPressable product={item} onPress={onProductPress} testID="product-large-card" style={styles.card}>
      <View>
        <ProductPicture
          product={item}
          width={imageSize}
          height={imageSize}
          request={ASKED}
          testID="product-large-card-image"
          style={{ ...styles.picture, borderColor: value['color-basic-15'] }}
        />
        {!hideBadge && <RecommendedBadge badges={item.badges} />}
      </View>
      <View style={styles.details}>
        <View style={styles.texts}>
          <Text category="b1" weight="bold" color="high" numberOfLines={2}>
            {item.name}
          </Text>
          <ProductFacts product={item} hideVariants={hideVariants} />
        </View>
        <View style={styles.end}>
          <ProductPrice {...item} hideOriginalPrice={hideOriginalPrice} />
          {sfWidget && (
            <ProductCardCta product={item} sfWidget={sfWidget} onItemAddCallback={onItemAddCallback} />
          )}
          {renderCustomCTA?.()}
        </View>
      </View>
    </ProductPressable>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, paddingVertical: 16 },
  picture: { borderWidth: 1, borderRadius: 12 },
  details: { flex: 1, justifyContent: 'space-between', gap: 8 },
  texts: { gap: 4 },
  end: { gap: 12 },
});
