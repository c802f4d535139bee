import type { ChatConversation } from '@chat/client/ChatConversation';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';

/** Beside the name of a star seller. */
export const ConversationListItemTitleIcon = ({ item }: { item: ChatConversation }) =>
  useStarSeller(item.meta?.storeBadges) ? <StarSellerBadge iconSize={10} /> : null;
