import {
  CommonActions,
  type NavigationState,
  type PartialState,
  useNavigation,
} from '@react-navigation/native';
import { queueMessage } from '@storefront/features/chat/data/waitingMessages';
import { getOrderItemsTitle } from '@storefront/features/orders/data/getOrderItemsTitle';
import type { Order, OrderLine } from '@storefront/features/orders/data/Order';
import { OrderDetail, returnOrderApi } from '@storefront/features/orders/data/orders';
import { RETURN_SUBMITTED_STORAGE_KEY } from '@storefront/features/orders/data/returnSubmitted';
import { useScreenSteps } from '@storefront/navigation/useScreenSteps';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { fetchNow, refresh } from '@storefront/shell/dataCache/dataCache';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { storage } from '@storefront/shell/storage';
import { getErrorDescription } from '@storefront/ui-kit/errors/errorTexts';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useState } from 'react';
import { RETURN_REASONS } from '../copies';

const TEN_DIGITS = /^[0-9]{10}$/;

const STEPS = ['SelectReturnItems', 'SelectReturnReason'];
const isStepOf = (orderId: string, { name, params }: NavigationState['routes'][number]) =>
  STEPS.includes(name) && (params as { order: Order }).order.id === orderId;

/** The form for returning an order's items; without a selection, all of them. */
export function useReturnOrder(
  order: Order,
  selectedItems: readonly OrderLine[] = [],
  onSendSuccess?: () => void,
) {
  const navigation = useNavigation();
  const { isHere } = useScreenSteps();
  const [showToast] = useToast();
  const isDesktopWeb = useIsDesktopWeb();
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

  const isRaised = async () => {
    const { returnDetails } = await fetchNow(OrderDetail(orderId, order.orderKey));
    const raised = returnDetails?.order;
    // The page may be older than a return of other items, so a new one alone proves nothing.
    return (
      raised?.createdAt !== order.returnDetails?.order?.createdAt &&
      returned.every(({ item }) => raised?.items?.some(line => line.item.id === item.id))
    );
  };

  const [onSendPress, isLoading] = useRun(async () => {
    try {
      const request = {
        items: returned.map(({ item }) => ({ id: item.id, variantId: item.variantId })),
        reason,
        comments,
        mobile: phoneNumber,
        images: selectedMedia,
      };
      await returnOrderApi(orderId, request, order.orderKey);
    } catch (error) {
      Logger.recordError(error);
      // Perhaps only the answer was lost: the server refuses a second request, but the order then shows the
      // first.
      if (!(await isRaised().catch(Logger.recordError))) {
        return showToast(getErrorDescription(error) || GENERIC_ERROR_MESSAGE);
      }
    }
    onSendSuccess?.();
    // The chat tells the seller, as soon as it knows the conversation.
    queueMessage(storeId, {
      type: 'returnOrder',
      payload: { issue: reason, orderId, storeId, itemsTitle, comments, phoneNumber, text: reason },
    });
    // A wide web page shows the next step in the same dialog.
    if (isDesktopWeb) return;
    await storage.setItem(RETURN_SUBMITTED_STORAGE_KEY, 'true');
    const isSeen = isHere();
    // The return's steps are removed, even below a screen that was opened since, so that nothing is returned
    // twice.
    navigation.dispatch(({ routes }: NavigationState) => {
      const others = routes.filter(route => !isStepOf(orderId, route));
      const chat = { name: 'ChatConversation', params: { storeId } };
      const left = isSeen ? [...others, chat] : others;
      return CommonActions.reset({ index: left.length - 1, routes: left } as PartialState<NavigationState>);
    });
    if (!isSeen) await refresh(OrderDetail);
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
