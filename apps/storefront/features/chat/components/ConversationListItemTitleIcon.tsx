import type { ChatConversation } from '@chat/client/ChatConversation';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';

/** The icon beside a star seller's name. */
export const ConversationListItemTitleIcon = ({ item }: { item: ChatConversation }) =>
  useStarSeller(item.meta?.storeBadges) ? <StarSellerBadge iconSize={10} /> : null;
