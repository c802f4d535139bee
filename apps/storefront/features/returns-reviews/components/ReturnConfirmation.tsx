import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { getOrderItemsTitle } from '@storefront/features/orders/data/getOrderItemsTitle';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { Divider } from '@storefront/ui-kit/widgets/Divider';
import { StyleSheet } from 'react-native';
import { RETURN_COPIES } from '../copies';
import { ReturnedItems } from './ReturnedItems';

type Props = { order: Order; selectedItems: readonly OrderLine[]; onSubmit: () => void };

/** Confirms a return request that the server has accepted. */
export function ReturnConfirmation({ order, selectedItems, onSubmit }: Props) {
  const returned = selectedItems.length ? selectedItems : order.items;
  return (
    <Card style={styles.card}>
      <ReturnedItems
        imageIds={returned.flatMap(({ item }) => item.imageIds?.[0] ?? [])}
        title={getOrderItemsTitle(returned)}
      />
      <Divider />
      <Text category="b2">{RETURN_COPIES.SUBMIT_RETURN_TEXT}</Text>
      <Button onPress={onSubmit}>{RETURN_COPIES.DONE}</Button>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { maxWidth: 460, gap: 16 } });
