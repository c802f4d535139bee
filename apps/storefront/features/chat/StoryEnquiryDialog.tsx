import { useOnMount } from '@platform/useOnMount';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { StyleSheet } from 'react-native';
import { ModalBody } from './components/enquiry/ModalBody';
import { ENQUIRY_COPIES } from './copies';
import type { StoryEnquiryRequest } from './data/storyEnquiryDialog';
import { useEnquireStoryChat } from './data/useEnquiryChat';
import { CHAT_EVENTS } from './events';

type Props = StoryEnquiryRequest & { close: () => void };

export function StoryEnquiryDialog({
  storeId,
  storyData,
  highlightName,
  imageUrl: id,
  close,
  onSent,
}: Props) {
  const isDesktop = useIsDesktop();
  const { sendEnquiryMessage, blockedInfo } = useEnquireStoryChat(storeId);
  const imageUrl = getMediaUrl(id, { width: 100, height: 100 }, true);
  const context = { storeId, storyId: storyData, highlightTitle: highlightName };
  useOnMount(() => Analytics.impressionEvent({ category: CHAT_EVENTS.STORY_ENQUIRY, context }));

  const send = (text: string) => {
    sendEnquiryMessage({ text, imageUrl, storyData, highlightName }, onSent);
    Analytics.clickEvent({ category: CHAT_EVENTS.STORY_ENQUIRY_SENT, context });
  };
  const closeByButton = () => {
    close();
    Analytics.clickEvent({ category: CHAT_EVENTS.STORY_ENQUIRY_CLOSED, context });
  };
  return (
    <BottomSheet open onClose={close} style={isDesktop && styles.desktop}>
      <ModalBody
        imageUrl={imageUrl}
        queryText={ENQUIRY_COPIES.ADD_QUERY}
        name={highlightName}
        blockedInfo={blockedInfo}
        closeModal={closeByButton}
        onSendMessage={send}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ desktop: { width: 380 } });
