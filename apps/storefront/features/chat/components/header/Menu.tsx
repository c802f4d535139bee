import { KebabMenu, MENU_ITEM_IDS } from '@chat/views/KebabMenu';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useCallback } from 'react';
import { MENU_COPIES } from '../../copies';
import { type ChatBlockRequest, chatBlockDialog } from '../../data/chatBlockDialog';
import { CHAT_EVENTS } from '../../events';

const getMenuItems = (isBlocked: boolean) => [
  {
    id: MENU_ITEM_IDS.BLOCK,
    text: isBlocked ? MENU_COPIES.unblock : MENU_COPIES.block,
    icon: 'Block',
    textProps: { color: 'color-critical-400' },
    iconProps: { color: 'color-critical-400' },
  },
];

/** The conversation's menu, which blocks and unblocks the store. */
export function Menu({ isBlocked, conversationId, personName }: ChatBlockRequest) {
  const openDialog = useOpenDialog(chatBlockDialog);
  const category = isBlocked ? CHAT_EVENTS.MENU_UNBLOCK : CHAT_EVENTS.MENU_BLOCK;
  const tellOfSight = useCallback(
    () => Analytics.impressionEvent({ category, context: { conversationId } }),
    [category, conversationId],
  );

  const press = () => {
    Analytics.clickEvent({ category, context: { conversationId } });
    openDialog({ conversationId, isBlocked, personName });
  };
  return (
    <KebabMenu menuItems={getMenuItems(isBlocked)} onMenuItemPress={press} onViewCallback={tellOfSight} />
  );
}
