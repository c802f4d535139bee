import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getProductFallbackImages } from '@storefront/features/product/data/getProductFallbackImages';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { RUPEE_SYMBOL } from '@storefront/shell/constants/common';
import { getTextualDescription } from '@storefront/ui-kit/format/getTextualDescription';
import { sellingPrice } from '@storefront/ui-kit/format/sellingPrice';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { FreeTag } from '@storefront/ui-kit/widgets/FreeTag';
import { StyleSheet, View } from 'react-native';
import { CARD_COPIES } from '../../copies';
import type { ProductEnquiry } from '../../data/CustomMessage';
import { useCardWidth } from './useCardWidth';

const PICTURE = { width: 64, height: 64 };

/** The shopper's question about a product, with the product's details at that time. */
export function ProductEnquireMessage({ message, conversationMeta }: CustomMessageProps) {
  const { value } = useTheme();
  const maxWidth = useCardWidth();
  const navigation = useNavigation<StorefrontNavigation>();
  const store = useStoreInfo(false);
  const enquiry = message.payload as Partial<ProductEnquiry>;
  const { productId, productName, productImageId, productType, variantLabel } = enquiry;
  const { productDuration, productSlot, assetType, formData, contactInfo, text } = enquiry;
  if (!productId || !productName) return null;

  const description = getTextualDescription(enquiry.productDescription);
  const isTimed = productType === 'APPOINTMENT' || productType === 'PLAN';
  const lines = [
    isTimed && productDuration,
    productType === 'APPOINTMENT' && productSlot,
    productType === 'DIGITAL' && assetType,
  ];
  const picture = getMediaUrl(
    productImageId || getProductFallbackImages(productType),
    { ...PICTURE, qualityAuto: 'good', quality: 100 },
    true,
  );

  const openForm = () =>
    navigation.navigate('ProductForms', {
      id: productId,
      slug: store?.slug ?? conversationMeta?.storeSlug ?? '',
      storeId: store?.storeId ?? conversationMeta?.storeId ?? '',
      formData,
      isEditMode: false,
      isEnquireMode: true,
    });

  return (
    <View style={[styles.card, { maxWidth }]}>
      <View style={[styles.box, { backgroundColor: value['color-background-secondary'] }]}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <Text category="b1" weight="bold" numberOfLines={2}>
              {productName}
            </Text>
            {description !== '' && (
              <Text category="b3" color="medium" numberOfLines={2}>
                {description}
              </Text>
            )}
            {!!variantLabel && (
              <Text category="b3" color="medium" numberOfLines={2}>
                {variantLabel}
              </Text>
            )}
          </View>
          <StoreMedia mediaId={picture} {...PICTURE} disableVideoPlay style={styles.picture} />
        </View>
        {lines.map(
          line =>
            !!line && (
              <Text key={line} category="b3" numberOfLines={2}>
                {line}
              </Text>
            ),
        )}
        <Price {...enquiry} />
        {!!formData && (
          <Text
            accessibilityRole="link"
            category="b2"
            weight="bold"
            color="color-primary"
            onPress={openForm}
            style={styles.link}
          >
            {CARD_COPIES.VIEW_FORM}
          </Text>
        )}
      </View>
      {!!contactInfo && (
        <View style={[styles.contact, { backgroundColor: value['color-positive-25'] }]}>
          <Text category="b3" weight="bold">
            {`${CARD_COPIES.WHATSAPP} ${contactInfo}`}
          </Text>
        </View>
      )}
      <Text category="b1">{text}</Text>
    </View>
  );
}

function Price({
  productPrice,
  productDiscountedPrice,
}: Pick<ProductEnquiry, 'productPrice' | 'productDiscountedPrice'>) {
  const price = sellingPrice({ price: productPrice, discountedPrice: productDiscountedPrice });
  if (!price) return null;
  return (
    <View style={styles.prices}>
      <Amount amount={price.selling} />
      {price.full !== undefined && <Amount amount={price.full} isStruck />}
    </View>
  );
}

function Amount({ amount, isStruck = false }: { amount: number; isStruck?: boolean }) {
  if (amount === 0) return <FreeTag />;
  return (
    <Text
      category="b2"
      weight={isStruck ? 'regular' : 'bold'}
      color={isStruck ? 'medium' : 'high'}
      style={isStruck && styles.struck}
    >
      {`${RUPEE_SYMBOL}${amount}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: 200, gap: 8 },
  box: { gap: 4, padding: 12, borderRadius: 12 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 2 },
  picture: { borderRadius: 8, overflow: 'hidden' },
  link: { textDecorationLine: 'underline' },
  contact: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  struck: { textDecorationLine: 'line-through' },
});
