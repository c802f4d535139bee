import { useNavigation } from '@react-navigation/native';
import { useSelectScreen } from '@storefront/design/layout/useSelectScreen';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { usePaymentOrder } from '@storefront/features/payment/data/usePaymentOrder';
import { getProductFallbackImages } from '@storefront/features/product/data/getProductFallbackImages';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { getMediaAssets } from '@storefront/ui-kit/media/mediaIds';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { Pressable, StyleSheet, View } from 'react-native';
import type { CartViewData, CartViewItem } from '../data/CartView';
import { countItemNudges, trimmedProductNames } from '../data/cartLines';
import { BillItem } from './BillItem';

type Props = { cart?: CartViewData | null; onImagePressed?: () => void };

const SIDE = 60;
const SHOWN = 3;
/** The angle by which each further picture is turned. */
const TURN = 10;

export const TEST_IDS = {
  cart_section: 'cart_section',
  cart_item_image: 'cart_item_image',
  item_nudge_count: 'item_nudge_count',
};

/** The bill's products as a pile of pictures that leads to the cart. */
export function ProductCartStack({ cart, onImagePressed }: Props) {
  const { value } = useTheme();
  const width = useSelectScreen({ lg: '80%', md: '75%', default: '60%' } as const);
  const navigation = useNavigation<StorefrontNavigation>();
  const order = usePaymentOrder();
  const items =
    cart?.cartItems ??
    order?.items.map(({ item: { id, name, variantId, imageIds }, quantity }) => ({
      item: { id, name, variantId, imageIds },
      quantity,
    })) ??
    [];
  if (!items.length) return null;

  const openCart = () => {
    onImagePressed?.();
    navigation.navigate('Home', { screen: 'Cart' });
  };
  const fallback = getProductFallbackImages(cart?.cartItems[0]?.item.productType);
  return (
    <View style={styles.row}>
      <View style={[styles.left, { width }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Open the cart"
          testID={TEST_IDS.cart_section}
          onPress={openCart}
          style={[styles.square, { borderColor: value['color-basic-5'] }]}
        >
          {items.slice(0, SHOWN).map(({ item }, position) => (
            <StoreMedia
              key={`${item.id} ${item.variantId}`}
              mediaId={getMediaAssets(item)[0] ?? fallback}
              disableVideoPlay
              testID={TEST_IDS.cart_item_image}
              style={[styles.picture, { transform: [{ rotate: `${TURN * position}deg` }] }]}
            />
          ))}
          <ItemNudgeCount cartItems={items} />
        </Pressable>
        <Text category="b2" numberOfLines={2} style={styles.names}>
          {trimmedProductNames(items)}
        </Text>
      </View>
      <View style={styles.amount}>
        <BillItem title="" finalAmount={cart?.bill?.itemTotal ?? order?.bill.itemTotal ?? 0} />
      </View>
    </View>
  );
}

/** The number of products, if there are several. */
function ItemNudgeCount({ cartItems }: { cartItems: readonly CartViewItem[] }) {
  const { value } = useTheme();
  const count = countItemNudges(cartItems);
  if (count <= 1) return null;
  return (
    <View
      testID={TEST_IDS.item_nudge_count}
      style={[styles.count, { backgroundColor: value['color-basic-5'] }]}
    >
      <Text category="b3" color="color-basic-60">
        {count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  left: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 16 },
  square: { width: SIDE + 2, height: SIDE + 2, borderWidth: 1, borderRadius: 8 },
  picture: { position: 'absolute', width: SIDE, height: SIDE, borderRadius: 8 },
  count: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 10,
  },
  names: { flexShrink: 1 },
  amount: { minWidth: 60 },
});
