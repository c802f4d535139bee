import { Analytics } from '@storefront/shell/analytics/Analytics';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import type { StoryHighlight } from '../../data/StoreDetail';
import { SF_ANALYTICS_EVENT_NAMES } from '../../events';
import { STORY_EVENTS } from '../events';
import { picturesOf } from './viewerData';

type StoryEvent = (typeof STORY_EVENTS)[keyof typeof STORY_EVENTS];

export type StoriesAnalytics = ReturnType<typeof storiesAnalytics>;

/** Keeps track of the story on the screen, and reports the shopper's actions on it. */
export function storiesAnalytics(storeId: string, highlights: StoryHighlight[]) {
  let highlight: StoryHighlight | undefined;
  let story: StoryHighlight['stories'][number] | undefined;

  const context = (productId?: string) => ({
    storeId,
    storyId: story?.id,
    highlightId: highlight?.id,
    highlightTitle: highlight?.title,
    productId,
  });
  const sender = (action: 'impressionEvent' | 'clickEvent', category: StoryEvent) => (productId?: string) => {
    if (highlight) Analytics[action]({ category, context: context(productId) });
  };
  const groupEvent = ({ id, title, stories }: StoryHighlight) => ({
    category: SF_ANALYTICS_EVENT_NAMES.STORY_HIGHLIGHTS,
    context: { storiesCount: stories.length, highlightId: id, highlightTitle: title },
  });

  return {
    onScreen: () => ({ title: highlight?.title, story }),
    setHighlightIndex(index: number) {
      highlight = highlights[index];
    },
    /** The index counts pictures only, as in the viewer. */
    setStoryIndex(index: number) {
      if (highlight) story = picturesOf(highlight)[index];
    },
    sendHighlightImpression(highlightId: string) {
      const seen = highlights.find(({ id }) => id === highlightId);
      if (seen) Analytics.impressionEvent(groupEvent(seen));
    },
    sendHighlightClick() {
      if (highlight) Analytics.clickEvent(groupEvent(highlight));
    },
    sendStoryLoaderImpression() {
      if (!highlight) return;
      const payload = JSON.stringify(context());
      BrenzoRNModule.getInstance().logNRCustomEvent('', 'story-loader-impression', 'store-stories', payload);
    },
    sendProgressBarImpression: sender('impressionEvent', STORY_EVENTS.PROGRESS_BAR),
    sendProgressBarClick: sender('clickEvent', STORY_EVENTS.PROGRESS_BAR),
    sendLoveClickEvent: sender('clickEvent', STORY_EVENTS.LOVE),
    sendCloseClickEvent: sender('clickEvent', STORY_EVENTS.CLOSE),
    sendShareClickEvent: sender('clickEvent', STORY_EVENTS.SHARE),
    sendProductCardImpression: sender('impressionEvent', STORY_EVENTS.PRODUCT_CARD),
    sendProductCardClick: sender('clickEvent', STORY_EVENTS.SEE_PRODUCT),
    sendBottomBarChatClick: sender('clickEvent', STORY_EVENTS.CHAT),
    sendOpenChatImpression: sender('impressionEvent', STORY_EVENTS.OPEN_CHAT),
    sendOpenChatClick: sender('clickEvent', STORY_EVENTS.OPEN_CHAT),
    sendShareClick: sender('clickEvent', STORY_EVENTS.COPY_LINK),
    sendChatWithUsClick: sender('clickEvent', STORY_EVENTS.COVER_CHAT),
    sendEndCoverImpression: sender('impressionEvent', STORY_EVENTS.END_COVER),
  };
}
