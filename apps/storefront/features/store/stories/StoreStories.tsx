import { useIsInFront } from '@platform/useIsInFront';
import { useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useTheme } from '@storefront/design/theme/useTheme';
import { storyEnquiryDialog } from '@storefront/features/chat/data/storyEnquiryDialog';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useShareCheckForInApp } from '@storefront/ui-kit/feedback/useShareCheckForInApp';
import { useIsDialogOpen } from '@storefront/ui-kit/overlays/createDialog';
import { useEffect, useMemo, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useStoreInfo } from '../data/StoreContext';
import type { StoryHighlight } from '../data/StoreDetail';
import { useGetProducts } from '../data/useGetProducts';
import { linkTo } from '../logic/storeLinks';
import { SHARE_TEXT } from './copies';
import { Footer } from './Footer';
import { Header } from './Header';
import { storiesAnalytics } from './logic/storiesAnalytics';
import { timeAgo } from './logic/timeAgo';
import { getSelectedStoryIndex, picturesOf, transformStories } from './logic/viewerData';
import { StoryCover } from './StoryCover';
import { RNStory } from './viewer';
import type { StoryProps } from './viewer/Story';
import type { ViewerStory } from './viewer/ViewerHighlight';

type Props = {
  /** Read once, when the component mounts. */
  highlights: StoryHighlight[];
  storeId: string;
  slug: string;
  /** The story that opens at once. */
  storyId?: string;
  storiesProps?: Partial<StoryProps>;
};

const SECONDS_PER_STORY = 8;
const SENT_MS = 2000;

/** The seller's stories, with links to their products and the chat. */
export function StoreStories({ highlights: given, storeId, slug, storyId, storiesProps }: Props) {
  const { value } = useTheme();
  const { name, settings, storeVersion } = useStoreInfo();
  const { navigate } = useNavigation<StorefrontNavigation>();
  const products = useGetProducts();
  const share = useShareCheckForInApp();
  const [highlights] = useState(given);
  const [data] = useState(() => transformStories(highlights));
  const [analytics] = useState(() => storiesAnalytics(storeId, highlights));
  const [isTouched, setIsTouched] = useState(false);
  const isEnquiryOpen = useIsDialogOpen(storyEnquiryDialog);
  const [isMessageSent, sayMessageIsSent] = useSentNotice(analytics.sendOpenChatImpression);

  const selected = useMemo(
    () => (storyId ? getSelectedStoryIndex(data, storyId) : undefined),
    [data, storyId],
  );
  if (!data.some(({ stories }) => stories.length > 0)) return null;

  const goToChat = () => navigate('ChatConversation', { storeId });
  const goToPDP = (id: string) => navigate('Product', { id, slug });
  const linkOnScreen = () => linkTo({ story: analytics.onScreen().story }, slug, storeVersion);
  const shareStory = () => {
    const values = [analytics.onScreen().title, name, linkOnScreen()];
    share({ message: SHARE_TEXT.replace(/\{(\d)\}/g, (_, at) => values[at] ?? '') });
    analytics.sendShareClickEvent();
  };
  const productsOf = (highlight: number, story: number) =>
    (picturesOf(highlights[highlight] as StoryHighlight)[story]?.products ?? []).flatMap(
      id => products.find(product => product.id === id) ?? [],
    );

  return (
    <RNStory
      data={data}
      duration={SECONDS_PER_STORY}
      pauseAnimation={isTouched || isEnquiryOpen}
      analytics={analytics}
      selectedHighlightIndex={selected?.highlightIndex}
      selectedStoryIndex={selected?.storyIndex}
      renderHeaderComponent={(highlight, story) => (
        <Header
          image={settings.brandImageId}
          title={name}
          timestamp={timeAgo(picturesOf(highlights[highlight] as StoryHighlight)[story]?.createdAt)}
          storeId={storeId}
          analytics={analytics}
        />
      )}
      renderCloseComponent={closeIcon}
      renderStoryActions={() => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Share"
          hitSlop={16}
          onPress={shareStory}
          style={styles.share}
        >
          <SvgIcon icon="Share" color="color-basic-0" />
        </Pressable>
      )}
      renderFooter={(highlight, story, onClose) => (
        <Footer
          storeId={storeId}
          slug={slug}
          story={data[highlight]?.stories[story] as ViewerStory}
          highlightName={highlights[highlight]?.title ?? ''}
          listData={productsOf(highlight, story)}
          brandColor={settings.brandColor ?? value['color-primary']}
          analytics={analytics}
          isMessageSent={isMessageSent}
          onMessageSent={sayMessageIsSent}
          goToChat={goToChat}
          goToPDP={goToPDP}
          onClose={onClose}
          toggleAnimation={setIsTouched}
        />
      )}
      renderStoryEndCover={({ onClose }) => (
        <StoryCover
          link={linkOnScreen()}
          analytics={analytics}
          renderCloseComponent={closeIcon}
          onClose={onClose}
          goToChat={goToChat}
        />
      )}
      {...storiesProps}
    />
  );
}

/** Shows for a moment that a message was sent. The notice also ends when the shopper leaves meanwhile. */
function useSentNotice(onSent: () => void) {
  const [isMessageSent, setIsMessageSent] = useState(false);
  const isSentHere = useIsInFront() && isMessageSent;

  useEffect(() => {
    if (!isSentHere) return;
    onSent();
    const timer = setTimeout(() => setIsMessageSent(false), SENT_MS);
    return () => {
      clearTimeout(timer);
      setIsMessageSent(false);
    };
  }, [isSentHere, onSent]);
  return [isMessageSent, () => setIsMessageSent(true)] as const;
}

const closeIcon = () => <SvgIcon icon="Close" width={24} height={36} color="color-basic-0" />;

const styles = StyleSheet.create({
  share: { filter: [{ dropShadow: { offsetX: 0, offsetY: 1, standardDeviation: 2, color: '#000000aa' } }] },
});
