import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isNumber } from '@storefront/ui-kit/format/numbers';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BillItem, inRupees } from './BillItem';
import { AdditionalChargeTooltip, DeliveryFeeTooltip, DiscountTooltip } from './BillTooltips';
import type { BilledCharge, BilledDelivery } from './billed';

type Amount = { finalAmount: number };

export const CartTotal = ({ finalAmount }: Amount) => (
  <BillItem title="Cart total" finalAmount={finalAmount} />
);

export const SubTotal = ({ finalAmount }: Amount) => <BillItem title="Subtotal" finalAmount={finalAmount} />;

type DiscountProps = Amount &
  ComponentProps<typeof DiscountTooltip> &
  Pick<ComponentProps<typeof BillItem>, 'titleColor'>;

/** `finalAmount` is the discount as a positive number. */
export const OfferDiscount = ({ finalAmount, titleColor, ...parts }: DiscountProps) => (
  <BillItem
    title="Discount"
    finalAmount={-finalAmount}
    titleColor={titleColor}
    tooltip={<DiscountTooltip {...parts} />}
    tooltipPlacement="RIGHT_START"
  />
);

/** Further charges of the seller, such as packing. */
export const AdditionalCharges = ({ charges }: { charges?: readonly BilledCharge[] }) =>
  charges?.map(({ id, name, value, finalValue, subCharges }) => (
    <BillItem
      key={id ?? name}
      title={name}
      amount={value}
      finalAmount={finalValue}
      tooltip={<AdditionalChargeTooltip charges={subCharges} />}
    />
  ));

type DeliveryProps = { deliveryFee?: BilledDelivery; cartStatus: string };

export function DeliveryFee({ deliveryFee, cartStatus }: DeliveryProps) {
  const { type, value, finalValue = 0, distanceInKm } = deliveryFee ?? {};
  const isAddressMissing = !deliveryFee && cartStatus === 'USER_ADDRESS_NOT_SELECTED';
  return (
    <View style={styles.delivery}>
      <BillItem
        title="Delivery Fee"
        amount={value}
        finalAmount={finalValue}
        isDeliveryFee={finalValue === 0}
        isDeliveryFeeMissing={!deliveryFee}
        helper={isAddressMissing ? 'Please select an address to see delivery fee' : undefined}
        tooltip={deliveryFee && <DeliveryFeeTooltip deliveryFee={deliveryFee} />}
      />
      {type === 'PER_KM_DELIVERY_TYPE' && isNumber(distanceInKm) && (
        <Text category="b3" color="color-basic-60">{`For ${distanceInKm} km(s) total distance`}</Text>
      )}
    </View>
  );
}

export const FinalAmount = ({ billTotal }: { billTotal: number }) => (
  <View style={styles.total}>
    <Text category="b1" weight="bold">
      To Pay
    </Text>
    <Text category="h5" weight="bold">
      {inRupees(billTotal)}
    </Text>
  </View>
);

export function DashSeparator() {
  const { value } = useTheme();
  return <DashBorderLine borderColor={value['color-basic-15']} style={styles.line} />;
}

const styles = StyleSheet.create({
  delivery: { gap: 4 },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  line: { marginTop: 0 },
});
