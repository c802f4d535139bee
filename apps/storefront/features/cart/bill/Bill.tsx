import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import {
  AdditionalCharges,
  CartTotal,
  DashSeparator,
  DeliveryFee,
  FinalAmount,
  OfferDiscount,
  SubTotal,
} from './BillRows';
import { ProductCartStack } from './ProductCartStack';
import { useOrderPaymentData } from './useOrderPaymentData';

type Props = {
  storeId: string;
  /** Called with the bill's place in its parent, whenever that changes. */
  getBillComponentLayout?: (layout: LayoutRectangle) => void;
  /** When false, leaves the total out, for a place that shows the amount to pay itself. */
  shouldRenderFooterPayment?: boolean;
};

/** What the cart for a store costs. */
export const Bill = ({ shouldRenderFooterPayment, ...rest }: Props) =>
  shouldRenderFooterPayment ? <CompactBill storeId={rest.storeId} /> : <BillCard {...rest} />;

function BillCard({ storeId, getBillComponentLayout }: Omit<Props, 'shouldRenderFooterPayment'>) {
  const { isPhysical, cartStatus, itemTotal, discountedItemTotal, ...bill } = useOrderPaymentData(storeId);
  return (
    <Card onLayout={({ nativeEvent }) => getBillComponentLayout?.(nativeEvent.layout)} style={styles.rows}>
      <Text category="b1" weight="bold">
        Bill Details
      </Text>
      {itemTotal > discountedItemTotal && (
        <>
          <CartTotal finalAmount={itemTotal} />
          {bill.totalDiscount !== 0 && <OfferDiscount finalAmount={bill.totalDiscount} {...bill} />}
          <DashSeparator />
        </>
      )}
      <SubTotal finalAmount={discountedItemTotal} />
      <AdditionalCharges charges={bill.additionalCharges} />
      {isPhysical && (
        <>
          <DashSeparator />
          <DeliveryFee deliveryFee={bill.deliveryFee} cartStatus={cartStatus} />
        </>
      )}
      <DashSeparator />
      <FinalAmount billTotal={bill.billTotal} />
    </Card>
  );
}

function CompactBill({ storeId }: Pick<Props, 'storeId'>) {
  const { cart, isPhysical, cartStatus, discountedItemTotal, ...bill } = useOrderPaymentData(storeId);
  return (
    <View style={styles.rows}>
      <ProductCartStack cart={cart} />
      <DashSeparator />
      {bill.totalDiscount !== 0 && <OfferDiscount finalAmount={bill.totalDiscount} {...bill} />}
      <SubTotal finalAmount={discountedItemTotal} />
      <AdditionalCharges charges={bill.additionalCharges} />
      {isPhysical && (
        <>
          <DashSeparator />
          <DeliveryFee deliveryFee={bill.deliveryFee} cartStatus={cartStatus} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: SpacingValue['space-medium'] } });
