import { LinearGradient } from '@platform/LinearGradient';
import { Dialog } from '@storefront/design/overlays/Dialog';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import {
  AdditionalCharges,
  CartTotal,
  DeliveryFee,
  FinalAmount,
  OfferDiscount,
  SubTotal,
} from '@storefront/features/cart/bill/BillRows';
import type { CartViewItem } from '@storefront/features/cart/data/CartView';
import { useCartStatus, useCartViewData } from '@storefront/features/cart/data/useCartView';
import { ProductVariantValuesLabel } from '@storefront/features/product/cta/variants/ProductVariantValuesLabel';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { PRODUCT_IMG_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';

type Props = { showModal: boolean; setShowModal: (isShown: boolean) => void; headerHeight: number };

const DEFAULTS = {
  IMAGE_CONTAINER_SIZE: 68,
  QUANTITY_WRAPPER_SIZE: 24,
  QUANTITY_GRADIENT_COLORS: ['#FFFFFF', '#F0F0F5', '#F0F0F5'],
  QUANTITY_GRADIENT_COLORS_START_POINT: { x: 1, y: 0 },
  QUANTITY_GRADIENT_COLORS_LOCATIONS: [0.2, 0.7, 1],
} as const;
const MOST_COUNTED = 99;
/** The space above a dialog at the top. */
const DIALOG_TOP = 24 + (StatusBar.currentHeight ?? 0);

/** The bill, which drops down below the header; the header stays usable. */
export const BillSummaryModal = ({ showModal, setShowModal, headerHeight }: Props) => (
  <Dialog
    open={showModal}
    onClose={() => setShowModal(false)}
    verticalAlignDialog="top"
    fullWidth
    overlayStyle={[styles.backdrop, { top: headerHeight }]}
    style={[styles.sheet, { marginTop: headerHeight - DIALOG_TOP }]}
  >
    <ModalBody />
  </Dialog>
);

function ModalBody() {
  const cart = useCartViewData(useStoreInfo().storeId);
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <View testID="cart-items" style={styles.rows}>
        {cart?.cartItems.map(line => (
          <BillItem key={`${line.item.id} ${line.item.variantId}`} line={line} />
        ))}
      </View>
      <Line />
      <BillDetails />
    </ScrollView>
  );
}

function BillItem({ line: { item, quantity } }: { line: CartViewItem }) {
  const { value } = useTheme();
  const size = DEFAULTS.IMAGE_CONTAINER_SIZE;
  return (
    <View style={styles.line}>
      <View>
        <StoreMedia
          mediaId={item.imageIds?.[0] ?? PRODUCT_IMG_FALLBACK}
          width={size}
          height={size}
          resizeMode="contain"
          disableVideoPlay
          isImageKitEnabled
          style={[styles.picture, { borderColor: value['color-basic-15'] }]}
        />
        <LinearGradient
          colors={DEFAULTS.QUANTITY_GRADIENT_COLORS}
          locations={DEFAULTS.QUANTITY_GRADIENT_COLORS_LOCATIONS}
          start={DEFAULTS.QUANTITY_GRADIENT_COLORS_START_POINT}
          end={{ x: 0, y: 1 }}
          style={[styles.quantity, { borderColor: value['color-basic-0'] }]}
        >
          <Text style={styles.count}>{quantity > MOST_COUNTED ? `${MOST_COUNTED}+` : quantity}</Text>
        </LinearGradient>
      </View>
      <View style={styles.name}>
        <Text category="b2" numberOfLines={2} style={styles.title}>
          {item.name}
        </Text>
        <ProductVariantValuesLabel values={item.variantOptionValues} />
      </View>
      <Text category="b2">{`₹${item.price ?? 0}`}</Text>
    </View>
  );
}

function BillDetails() {
  const { storeId } = useStoreInfo();
  const cartStatus = useCartStatus(storeId);
  const { bill, appliedCoupon } = useCartViewData(storeId) ?? {};
  const {
    itemTotal = 0,
    discountedItemTotal = 0,
    itemDiscount = 0,
    couponDiscount = 0,
    charges,
    deliveryFee,
    billTotal = 0,
  } = bill ?? {};
  const discount = itemDiscount + couponDiscount;
  return (
    <View style={styles.rows}>
      <CartTotal finalAmount={itemTotal} />
      <SubTotal finalAmount={discountedItemTotal} />
      {itemTotal > discountedItemTotal && discount !== 0 && (
        <OfferDiscount
          finalAmount={discount}
          itemDiscount={itemDiscount}
          couponDiscount={couponDiscount}
          appliedCoupon={appliedCoupon?.applied ? appliedCoupon.code : ''}
        />
      )}
      <AdditionalCharges charges={charges} />
      <Line />
      <DeliveryFee deliveryFee={deliveryFee} cartStatus={cartStatus} />
      <Line />
      <FinalAmount billTotal={billTotal} />
    </View>
  );
}

function Line() {
  const { value } = useTheme();
  return <DashBorderLine type="solid" borderColor={value['color-basic-5']} style={styles.rule} />;
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(2, 6, 12, 0.3)' },
  sheet: { maxWidth: '100%', borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  body: { gap: SpacingValue['space-medium'], padding: SpacingValue['space-medium'] },
  rows: { gap: SpacingValue['space-medium'] },
  line: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-medium'] },
  picture: { borderWidth: 1, borderRadius: 8 },
  quantity: {
    position: 'absolute',
    top: -10,
    right: -10,
    minWidth: DEFAULTS.QUANTITY_WRAPPER_SIZE,
    height: DEFAULTS.QUANTITY_WRAPPER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderWidth: 2,
    borderRadius: DEFAULTS.QUANTITY_WRAPPER_SIZE / 2,
  },
  count: { fontSize: 11, lineHeight: 14 },
  name: { flex: 1, gap: SpacingValue['space-xx-small'] },
  title: { width: '80%' },
  rule: { marginTop: 0 },
});
