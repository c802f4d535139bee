import {
  type BlockedInfo,
  CHAT_PARTICIPANT_TYPE,
  type ChatConversation,
} from '@chat/client/ChatConversation';

const SNACKBAR_COPIES = {
  BLOCKED_BY_CUSTOMER: "You can't send a message as you've blocked this seller",
  BLOCKED_BY_SELLER: "You can't send a message to this seller",
};

export const isBlocked = (blockedInfo?: BlockedInfo) => !!blockedInfo?.blockedBy?.length;

/** Whether the shopper has blocked the conversation, which only the shopper can undo. */
export const checkIsBlockedByCustomer = (blockedInfo?: BlockedInfo) =>
  !!blockedInfo?.blockedBy?.includes(CHAT_PARTICIPANT_TYPE.CUSTOMER);

/** The texts that replace the field; null where the shopper can write. */
export function getChatBlockedData(
  conversation: Pick<ChatConversation, 'blockedInfo'> | undefined,
  isBlockedByCustomer: boolean,
) {
  if (!isBlocked(conversation?.blockedInfo)) return null;
  return {
    blockedText: isBlockedByCustomer ? 'You blocked this store' : '',
    unblockText: 'Unblock to chat',
    chatUnavailableText: isBlockedByCustomer ? '' : 'Chat is unavailable with this seller',
  };
}

export function getSnackbarText(blockedInfo?: BlockedInfo) {
  if (!isBlocked(blockedInfo)) return '';
  return checkIsBlockedByCustomer(blockedInfo)
    ? SNACKBAR_COPIES.BLOCKED_BY_CUSTOMER
    : SNACKBAR_COPIES.BLOCKED_BY_SELLER;
}

export const getModalStrings = ({ isBlocked, personName }: { isBlocked: boolean; personName: string }) =>
  isBlocked
    ? {
        title: `Unblock ${personName}?`,
        description: `This will give ${personName} access to sending you further messages on chat`,
        ctaText: 'Unblock',
      }
    : {
        title: `Block ${personName}?`,
        description: `This will stop ${personName} from sending you further messages on chat`,
        ctaText: 'Block',
      };
