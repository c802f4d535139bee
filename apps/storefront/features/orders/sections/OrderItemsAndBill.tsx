import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { OfferDiscount } from '@storefront/features/cart/bill/BillRows';
import { ProductVariantValuesLabel } from '@storefront/features/product/cta/variants/ProductVariantValuesLabel';
import { formatNumberWithIndianSystem, withoutNoise } from '@storefront/ui-kit/format/numbers';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { StyleSheet, View } from 'react-native';
import type { OrderBill, OrderLine } from '../data/Order';
import { rowOf } from '../data/widgetOrderTexts';
import { type BilledLine, getOrderItemsCategoryList } from '../logic/getOrderItemsCategoryList';

const SECTION_TITLE = 'ITEM AND BILL DETAILS';
const CUSTOM_PRODUCTS = 'CUSTOM PRODUCTS';
const ORDER_PAYMENT_TYPE_MAP: Partial<Record<string, string>> = {
  CARD: 'Card',
  NETBANKING: 'Netbanking',
  UPI: 'UPI',
};

type Props = {
  items: readonly OrderLine[];
  bill: OrderBill;
  paymentMethod?: string;
  /** The coupon's code. */
  appliedCoupon?: string;
};

/** The bought items and the bill. */
export function OrderItemsAndBill({ items, bill, paymentMethod, appliedCoupon }: Props) {
  const isLarge = useIsDesktop();
  const arrow = <SvgIcon icon="ArrowDown" width={10} height={10} color="color-basic-45" />;
  return (
    <View style={{ gap: isLarge ? 24 : 10 }}>
      <View style={[styles.heading, { gap: isLarge ? 8 : 10 }]}>
        {arrow}
        <Text category={isLarge ? 'b2' : 'b3'} weight="medium" color="color-basic-45" role="heading">
          {SECTION_TITLE}
        </Text>
        {arrow}
      </View>
      <OrderBillCard
        {...getOrderItemsCategoryList({ items, itemsBill: bill.itemsBill })}
        bill={bill}
        orderPaymentType={rowOf(ORDER_PAYMENT_TYPE_MAP, paymentMethod)}
        appliedCoupon={appliedCoupon}
      />
    </View>
  );
}

type CardProps = ReturnType<typeof getOrderItemsCategoryList> & {
  bill: OrderBill;
  orderPaymentType?: string;
  appliedCoupon?: string;
};

function OrderBillCard({ normalItems, customItems, bill, orderPaymentType, appliedCoupon = '' }: CardProps) {
  const { value } = useTheme();
  const { itemTotal = 0, finalItemTotal = 0, billTotal = 0, deliveryFee, charges = [] } = bill;
  const { itemDiscount = 0, couponDiscount = 0 } = bill;
  const discount = withoutNoise(itemDiscount + couponDiscount);
  const line = <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />;

  return (
    <Card style={styles.card}>
      {normalItems.map(({ key, ...item }) => (
        <OrderBillRow key={key} {...item} />
      ))}
      {customItems.length > 0 && (
        <Text category="btn5" weight="bold" color="color-basic-45" style={styles.custom}>
          {CUSTOM_PRODUCTS}
        </Text>
      )}
      {customItems.map(({ key, variants: _, ...item }) => (
        <OrderBillRow key={key} {...item} />
      ))}
      {line}
      <OrderBillRow
        name="Cart Total"
        price={itemTotal}
        discountedPrice={discount ? undefined : finalItemTotal}
      />
      {discount !== 0 && (
        <OfferDiscount
          finalAmount={discount}
          titleColor="high"
          itemDiscount={itemDiscount}
          couponDiscount={couponDiscount}
          appliedCoupon={appliedCoupon}
        />
      )}
      {line}
      {discount !== 0 && <OrderBillRow name="Sub Total" price={finalItemTotal} />}
      {charges.map(({ id, name = '', value: price = 0, finalValue }) => (
        <OrderBillRow key={id ?? name} name={name} price={price} discountedPrice={finalValue} />
      ))}
      {deliveryFee && (
        <>
          <OrderBillRow
            name={deliveryFee.name ?? ''}
            price={deliveryFee.value ?? 0}
            discountedPrice={deliveryFee.finalValue}
          />
          <Divider />
        </>
      )}
      <OrderBillRow name="Bill total" price={billTotal} finalTotal />
      {!!orderPaymentType && (
        <Text category="b3" color="color-basic-45" style={styles.paid}>
          {`Paid via ${orderPaymentType}`}
        </Text>
      )}
    </Card>
  );
}

type RowProps = Omit<BilledLine, 'key' | 'quantity'> & { quantity?: number; finalTotal?: boolean };

const inRupees = (amount: number) => formatNumberWithIndianSystem(amount, { showRupeeSymbol: true });

function OrderBillRow({
  name,
  price,
  discountedPrice = price,
  quantity = 0,
  description,
  weight,
  finalTotal = false,
  variants,
}: RowProps) {
  const isLarge = useIsDesktop();
  const [large, small] = finalTotal ? (['h5', 'b1'] as const) : (['b1', 'b2'] as const);
  const look = { category: isLarge ? large : small, weight: finalTotal ? 'bold' : 'medium' } as const;
  const label = [name, description, weight && `${weight} kg(s)`].filter(Boolean).join(' - ');

  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <View style={styles.name}>
          <Text {...look} numberOfLines={3} style={styles.shrink}>
            {label}
          </Text>
          {quantity > 0 && <Text {...look} style={styles.count}>{` x ${quantity}`}</Text>}
        </View>
        <ProductVariantValuesLabel values={variants} />
      </View>
      <View style={styles.prices}>
        {discountedPrice < price && (
          <Text {...look} color="color-basic-45" style={styles.struck}>
            {inRupees(price)}
          </Text>
        )}
        <Text {...look}>{inRupees(Math.min(price, discountedPrice))}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  card: { gap: 16 },
  custom: { marginTop: 16, marginBottom: 12 },
  line: { marginTop: 0 },
  paid: { textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1, maxWidth: '80%' },
  // A long name is shortened, but never the quantity.
  name: { flexDirection: 'row', alignItems: 'flex-end' },
  shrink: { flexShrink: 1 },
  count: { flexShrink: 0 },
  prices: { flexDirection: 'row', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
});
