import { Input } from '@storefront/design/controls/Input';
import { RadioButton } from '@storefront/design/controls/RadioButton';
import { Text } from '@storefront/design/text/Text';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { Pressable, StyleSheet } from 'react-native';
import { RETURN_COPIES, RETURN_REASONS } from '../copies';
import { useReturnOrder } from '../logic/useReturnOrder';
import { AddPhoto } from './AddPhoto';
import { ReturnedItems } from './ReturnedItems';

type Props = {
  order: Order;
  /** Without a selection, the whole order is returned. */
  selectedItems?: readonly OrderLine[];
  /** Called once the server has accepted the request. */
  onSendSuccess?: () => void;
};

/** Asks for the reason for a return, and the account for the refund. */
export function SelectReturnReasonCard({ order, selectedItems, onSendSuccess }: Props) {
  const form = useReturnOrder(order, selectedItems, onSendSuccess);
  return (
    <Card style={styles.card}>
      <ReturnedItems imageIds={form.selectedItemsImageIds} title={form.itemsTitle} />
      <Divider />
      <Text category="b1" weight="bold">
        {RETURN_COPIES.REASON_TITLE}
      </Text>
      {RETURN_REASONS.map((reason, index) => {
        const select = () => form.setSelectedReasonIndex(index);
        return (
          <Pressable key={reason} accessible={false} tabIndex={-1} onPress={select} style={styles.row}>
            <RadioButton checked={index === form.selectedReasonIndex} onChange={select} aria-label={reason} />
            <Text category="b2" style={styles.text}>
              {reason}
            </Text>
          </Pressable>
        );
      })}
      <Divider />
      <Input
        value={form.comments}
        onChangeText={form.setComments}
        placeholder={RETURN_COPIES.COMMENT_PLACEHOLDER}
        multiline
        maxLength={200}
        showCounter
        style={styles.comments}
      />
      <AddPhoto selectedMedia={form.selectedMedia} setSelectedMedia={form.setSelectedMedia} />
      <Divider />
      <Text category="b1" weight="bold">
        {RETURN_COPIES.PHONE_TITLE}
      </Text>
      <Input
        value={form.phoneNumber}
        onChangeText={form.setPhoneNumber}
        placeholder={RETURN_COPIES.PHONE_PLACEHOLDER}
        maxLength={10}
        keyboardType="number-pad"
      />
      <Text category="b3" color="medium">
        {RETURN_COPIES.REFUND_INFO}
      </Text>
      <ActionButton
        loading={form.isLoading}
        disabled={form.isBtnDisabled || form.isLoading}
        onPress={form.onSendPress}
      >
        {RETURN_COPIES.SEND_MESSAGE}
      </ActionButton>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  comments: { height: 104 },
});
