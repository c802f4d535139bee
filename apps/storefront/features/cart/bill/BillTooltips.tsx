import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { inRupees } from './BillItem';
import type { BilledCharge, BilledDelivery } from './billed';
import { getDeliveryFeeTooltipCharge, type TooltipRow } from './getDeliveryFeeTooltipCharge';

export const DISPLAY_STRINGS = {
  DISCOUNT_BREAKUP_TEXT: 'Discount breakup',
  PRODUCT_DISCOUNT_HEADER: 'Product discounts',
  COUPON_DISCOUNT_HEADER: 'Coupon discounts',
  COUPON_CODE_PREFIX: 'Coupon Code: ',
};

type ContentProps = { title?: string; charges?: readonly TooltipRow[]; children?: ReactNode };

/** The parts of one amount of the bill. */
export function ChargesTooltipContent({ title, charges, children }: ContentProps) {
  const { value } = useTheme();
  if (!charges) return null;
  return (
    <Surface color="color-background-primary" style={[styles.card, { borderColor: value['color-basic-15'] }]}>
      {!!title && (
        <Text category="b2" weight="medium">
          {title}
        </Text>
      )}
      {charges.map(({ left, right }) => (
        <View key={left} style={styles.row}>
          <Text category="b3" color="medium" style={styles.label}>
            {left}
          </Text>
          <Text category="b3">{right}</Text>
        </View>
      ))}
      {children}
    </Surface>
  );
}

export const AdditionalChargeTooltip = ({ charges }: { charges?: BilledCharge['subCharges'] }) => (
  <ChargesTooltipContent
    title="Additional charges breakup"
    charges={charges?.map(({ name = '', finalValue = 0 }) => ({ left: name, right: inRupees(finalValue) }))}
  />
);

export const DeliveryFeeTooltip = ({ deliveryFee }: { deliveryFee: BilledDelivery }) => (
  <ChargesTooltipContent title="Delivery fee breakup" charges={getDeliveryFeeTooltipCharge(deliveryFee)} />
);

type DiscountProps = { itemDiscount: number; couponDiscount: number; appliedCoupon: string };

export function DiscountTooltip({ itemDiscount, couponDiscount, appliedCoupon }: DiscountProps) {
  const hasCoupon = couponDiscount !== 0 && appliedCoupon !== '';
  const charges = [
    { left: DISPLAY_STRINGS.PRODUCT_DISCOUNT_HEADER, amount: itemDiscount },
    { left: DISPLAY_STRINGS.COUPON_DISCOUNT_HEADER, amount: hasCoupon ? couponDiscount : 0 },
  ];
  return (
    <ChargesTooltipContent
      title={DISPLAY_STRINGS.DISCOUNT_BREAKUP_TEXT}
      charges={charges
        .filter(({ amount }) => amount !== 0)
        .map(({ left, amount }) => ({ left, right: `-${inRupees(amount)}` }))}
    >
      {hasCoupon && (
        <Text category="b3" numberOfLines={1} style={styles.code}>
          {DISPLAY_STRINGS.COUPON_CODE_PREFIX}
          <Text category="b3" weight="bold" style={styles.code}>
            {appliedCoupon}
          </Text>
        </Text>
      )}
    </ChargesTooltipContent>
  );
}

const styles = StyleSheet.create({
  card: { minWidth: 200, gap: 8, padding: 12, borderWidth: 1, borderRadius: 8 },
  row: { flexDirection: 'row', gap: 16 },
  label: { flex: 1 },
  code: { maxWidth: '90%', fontSize: 12 },
});
