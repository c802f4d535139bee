import { useIsShown } from '@platform/useIsShown';
import { StackActions, useNavigation } from '@react-navigation/native';
import { queueMessage } from '@storefront/features/chat/data/waitingMessages';
import { getOrderItemsTitle } from '@storefront/features/orders/data/getOrderItemsTitle';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { returnOrderApi } from '@storefront/features/orders/data/orders';
import { RETURN_SUBMITTED_STORAGE_KEY } from '@storefront/features/orders/data/returnSubmitted';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { storage } from '@storefront/shell/storage';
import { useState } from 'react';
import { RETURN_REASONS } from '../copies';

const TEN_DIGITS = /^[0-9]{10}$/;

/** The form with which a shopper gives back what was ordered; without a selection all of it. */
export function useReturnOrder(order: Order, selectedItems: readonly OrderLine[] = []) {
  const navigation = useNavigation();
  const isShown = useIsShown();
  const [selectedReasonIndex, setSelectedReasonIndex] = useState(0);
  const [comments, setComments] = useState('');
  const [phoneNumber, setPhoneNumber] = useState('');
  const [selectedMedia, setSelectedMedia] = useState<string[]>([]);

  const { id: orderId, storeDetails } = order;
  const storeId = storeDetails.id;
  const returned = selectedItems.length ? selectedItems : order.items;
  const itemsTitle = getOrderItemsTitle(returned, true);
  const reason = RETURN_REASONS[selectedReasonIndex] ?? RETURN_REASONS[0];
  const isComplete = comments !== '' && selectedMedia.length > 0 && TEN_DIGITS.test(phoneNumber);

  const [onSendPress, isLoading] = useRun(async () => {
    try {
      await returnOrderApi(orderId, {
        items: returned.map(({ item }) => ({ id: item.id, variantId: item.variantId })),
        reason,
        comments,
        mobile: phoneNumber,
        images: selectedMedia,
      });
    } catch (error) {
      return Logger.recordError(error);
    }
    // The seller learns of it from the chat, which takes it as soon as it knows the conversation.
    queueMessage(storeId, {
      type: 'returnOrder',
      payload: { issue: reason, orderId, storeId, itemsTitle, comments, phoneNumber, text: reason },
    });
    await storage.setItem(RETURN_SUBMITTED_STORAGE_KEY, 'true');
    if (!isShown() || !navigation.isFocused()) return;

    const { routes = [] } = navigation.getState() ?? {};
    if (routes.at(-2)?.name === 'SelectReturnItems') navigation.dispatch(StackActions.pop());
    navigation.dispatch(StackActions.replace('ChatConversation', { storeId }));
  });

  return {
    selectedReasonIndex,
    setSelectedReasonIndex,
    comments,
    setComments,
    phoneNumber,
    setPhoneNumber,
    selectedMedia,
    setSelectedMedia,
    itemsTitle,
    selectedItemsImageIds: returned.flatMap(({ item }) => item.imageIds?.[0] ?? []),
    isBtnDisabled: !isComplete,
    onSendPress,
    isLoading,
  };
}
