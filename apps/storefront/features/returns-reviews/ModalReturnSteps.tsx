import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ReturnConfirmation } from './components/ReturnConfirmation';
import { ReturnSelectCard } from './components/ReturnSelectCard';
import { SelectReturnReasonCard } from './components/SelectReturnReasonCard';

type Props = {
  order: Order;
  showModal: boolean;
  onClose: () => void;
  /** Called when the shopper has read the confirmation. */
  onReturnRequest: () => void;
};

/**
 * The steps of a return in one dialog, for wide web pages. Opened again, it continues where it was closed.
 */
export function ModalReturnSteps({ order, showModal, onClose, onReturnRequest }: Props) {
  const [selectedItems, setSelectedItems] = useState<readonly OrderLine[]>([]);
  const [isContinued, setIsContinued] = useState(order.items.length < 2);
  const [isSent, setIsSent] = useState(false);

  return (
    <BottomSheet open={showModal} onClose={onClose} style={styles.sheet}>
      <ScrollView keyboardShouldPersistTaps="handled">
        {isSent ? (
          <ReturnConfirmation order={order} selectedItems={selectedItems} onSubmit={onReturnRequest} />
        ) : isContinued ? (
          <SelectReturnReasonCard
            order={order}
            selectedItems={selectedItems}
            onSendSuccess={() => setIsSent(true)}
          />
        ) : (
          <ReturnSelectCard
            order={order}
            selectedItems={selectedItems}
            setSelectedItems={setSelectedItems}
            onContinuePress={() => setIsContinued(true)}
          />
        )}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ sheet: { width: 460 } });
