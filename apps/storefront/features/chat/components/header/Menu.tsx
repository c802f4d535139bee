import { KebabMenu, MENU_ITEM_IDS } from '@chat/views/KebabMenu';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useCallback } from 'react';
import { MENU_COPIES } from '../../copies';
import { useChatBlockyModalHandler } from '../../data/useChatBlockyModalHandler';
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

type Props = { isBlocked: boolean; conversationId: string };

/** What else can be done with a conversation: the shopper may want to hear nothing more from the store. */
export function Menu({ isBlocked, conversationId }: Props) {
  const { modalViewHandler: openDialog } = useChatBlockyModalHandler();
  const category = isBlocked ? CHAT_EVENTS.MENU_UNBLOCK : CHAT_EVENTS.MENU_BLOCK;
  const tellOfSight = useCallback(
    () => Analytics.impressionEvent({ category, context: { conversationId } }),
    [category, conversationId],
  );

  const press = () => {
    Analytics.clickEvent({ category, context: { conversationId } });
    openDialog(true);
  };
  return (
    <KebabMenu menuItems={getMenuItems(isBlocked)} onMenuItemPress={press} onViewCallback={tellOfSight} />
  );
}
