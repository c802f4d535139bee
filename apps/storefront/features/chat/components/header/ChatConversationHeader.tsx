import { ChatKitProvider } from '@chat/views/ChatKit';
import type { ConversationHeaderProps } from '@chat/views/ChatRenderContext';
import { useIsInFront } from '@platform/useIsInFront';
import { useEffect, useLayoutEffect } from 'react';
import { chatKit } from '../../chatKit';
import { HEADER_COPIES } from '../../copies';
import { useChatBlockyModalHandler } from '../../data/useChatBlockyModalHandler';
import { checkIsBlockedByCustomer } from '../../logic/blocking';
import { ChatHeader } from './ChatHeader';

/** Puts the store into the header of the conversation's route. */
export function ChatConversationHeader(props: ConversationHeaderProps) {
  const { navigation, conversation, title, active, typing, lastSeenAt } = props;
  useKeepBlockDialogCurrent(props);

  useLayoutEffect(() => {
    navigation?.setOptions({
      headerTitle: () => (
        <ChatKitProvider value={chatKit}>
          <ChatHeader {...{ conversation, title, active, typing, lastSeenAt }} />
        </ChatKitProvider>
      ),
    });
  }, [navigation, conversation, title, active, typing, lastSeenAt]);
  return null;
}

/** The app has one dialog that blocks; it is for the conversation that the shopper sees, not for one beneath. */
function useKeepBlockDialogCurrent({ conversation, title }: ConversationHeaderProps) {
  const { dataHandler } = useChatBlockyModalHandler();
  const isInFront = useIsInFront();
  const id = conversation?.id;
  const isBlocked = checkIsBlockedByCustomer(conversation?.blockedInfo);

  useEffect(() => {
    if (isInFront && id) dataHandler(id, isBlocked, title || HEADER_COPIES.SHOP_DEFAULT_NAME);
  }, [isInFront, id, isBlocked, title, dataHandler]);
}
