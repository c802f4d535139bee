import type { CustomMessageProps } from '@chat/views/ChatRenderContext';
import { StackActions, useNavigation } from '@react-navigation/native';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { DORIV_DOMAIN } from '@storefront/shell/constants/addresses';
import { ViewStoryMessage as Card } from '@storefront/ui-kit/component-package/ViewStoryMessage';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import type { StoryQuestion } from '../../data/CustomMessage';
import { CHAT_EVENTS } from '../../events';
import { readStoryData } from '../../logic/readStoryData';
import { SeenCard } from './SeenCard';

/** The shopper's question about a story, with a link to the story. */
export function ViewStoryMessage({ message, conversationId }: CustomMessageProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const root = useDorivNavigation();
  const openLink = useLinking();
  const payload = message.payload as Partial<StoryQuestion>;
  const context = { storeId: payload.storeId, messageType: message.type, conversationId };

  const openStory = () => {
    const story = readStoryData(payload.storyData);
    if (!story) return;
    Analytics.clickEvent({ category: CHAT_EVENTS.CARD, context });
    if (isPlatform('web')) {
      openLink(`https://${story.slug}.${DORIV_DOMAIN}?storyId=${encodeURIComponent(story.storyId)}`);
    } else if (root) {
      // Replaces the store that contains this chat.
      root.dispatch(StackActions.replace('RaviRurev', story));
    } else navigation.navigate('RaviRurev', story);
  };
  return (
    <SeenCard context={context}>
      <Card message={{ payload }} onPress={openStory} />
    </SeenCard>
  );
}
