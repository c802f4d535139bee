import { Box } from '@storefront/design/layout/Box';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { withoutNoise } from '../format/numbers';
import { CdnImage } from '../media/CdnImage';

type Props = {
  imageId?: string;
  productName: string;
  /** Includes its own separator. */
  variantText?: string;
  quantity: number;
  price: number | string;
  discountedPrice?: number | string;
};

/** One line of an order. */
export const OrderItemSummary = memo(function OrderItemSummary({
  imageId,
  productName,
  variantText = '',
  quantity,
  price,
  discountedPrice,
}: Props) {
  const { value } = useTheme();
  const isDiscounted = Boolean(discountedPrice);

  return (
    <View style={styles.row}>
      <CdnImage
        id={imageId}
        fallbackId={PRODUCT_IMG_FALLBACK}
        width={32}
        height={32}
        style={styles.picture}
      />
      <Text category="b2" numberOfLines={2} ellipsizeMode="tail" style={styles.name}>
        {productName + variantText}
      </Text>
      <Box
        ph="space-small"
        pv="space-xx-small"
        style={[styles.quantity, { backgroundColor: value['color-basic-5'] }]}
      >
        <Text category="b2" weight="medium">{`x ${quantity}`}</Text>
      </Box>
      <View style={styles.prices}>
        <Text
          category="b2"
          color={isDiscounted ? 'color-basic-45' : 'color-basic-75'}
          style={isDiscounted && styles.struck}
        >
          {inRupees(price)}
        </Text>
        {isDiscounted && <Text category="b2">{inRupees(discountedPrice)}</Text>}
      </View>
    </View>
  );
});

/** Amounts are computed as price × quantity, which can add floating-point errors. */
const inRupees = (amount: number | string | undefined) =>
  `₹${typeof amount === 'number' ? withoutNoise(amount) : amount}`;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: { borderRadius: 4, marginRight: 8 },
  // Lets a single long word wrap.
  name: { flex: 1, minWidth: 0 },
  quantity: { height: 24, marginHorizontal: 20, borderRadius: 4, justifyContent: 'center' },
  prices: { alignItems: 'flex-end', justifyContent: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
