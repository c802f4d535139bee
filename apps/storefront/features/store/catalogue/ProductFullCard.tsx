import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getTextualDescription } from '@storefront/ui-kit/format/getTextualDescription';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductCardCta } from './ProductCardCta';
import type { ProductCardProps } from './ProductCardProps';
import { ProductFacts } from './ProductFacts';
import { ProductPicture } from './ProductPicture';
import { ProductPressable } from './ProductPressable';
import { ProductPrice } from './ProductPrice';
import { RecommendedBadge } from './RecommendedBadge';

/** A longer description doesn't fit into two lines. */
const DESCRIPTION_LENGTH = 75;
const ASKED = { width: 400, height: 165, qualityAuto: 'good' };

/** A product across the whole list, with the beginning of its description. */
export const ProductFullCard = memo(function ProductFullCard({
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
  const description = getTextualDescription(item.description).replace(/\s*\n\s*/g, ' ');
  return (
    <View style={[styles.card, { borderColor: value['color-basic-15'] }]}>
      <ProductPressable product={item} onPress={onProductPress} testID="product-large-card">
        <View>
          <ProductPicture
            product={item}
            width="100%"
            height={imageSize}
            request={ASKED}
            testID="product-large-card-image"
            style={styles.picture}
          />
          {!hideBadge && <RecommendedBadge badges={item.badges} badgeColor="#DE358F" />}
        </View>
        <View style={styles.details}>
          <Text category="header_H5" weight="bold" color="high" numberOfLines={2}>
            {item.name}
          </Text>
          {description ? <Description text={description} /> : null}
          <View style={styles.foot}>
            <View style={styles.facts}>
              <ProductFacts product={item} hideVariants={hideVariants} />
              <ProductPrice
                {...item}
                direction="row"
                hideOriginalPrice={hideOriginalPrice}
                stackStyle={styles.price}
                discountPercentStyle={styles.percent}
                strikedPriceTextProps={{ category: 'b2' }}
              />
            </View>
            {sfWidget && (
              <ProductCardCta
                product={item}
                sfWidget={sfWidget}
                isFilled
                onItemAddCallback={onItemAddCallback}
              />
            )}
            {renderCustomCTA?.()}
          </View>
        </View>
      </ProductPressable>
    </View>
  );
});

const Description = ({ text }: { text: string }) => (
  <View style={styles.description}>
    <Text category="b2" color="text_Low_Emphasis" numberOfLines={2}>
      {text}
    </Text>
    {text.length > DESCRIPTION_LENGTH && (
      <Text category="b2" color="text_Low_Emphasis" style={styles.more}>
        {'... '}
        <Text category="b2" weight="bold" color="text_Med_Emphasis" style={styles.underlined}>
          +Read more
        </Text>
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginBottom: 24,
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 6px 12px #00000012',
  },
  picture: { borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  details: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 12 },
  description: { marginTop: 4 },
  more: { position: 'absolute', right: 0, bottom: 0, paddingLeft: 4, backgroundColor: '#fff' },
  underlined: { textDecorationLine: 'underline' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginTop: 32 },
  facts: { flex: 1, gap: 4 },
  price: { alignItems: 'center', flexWrap: 'wrap' },
  percent: { marginLeft: 2 },
});
