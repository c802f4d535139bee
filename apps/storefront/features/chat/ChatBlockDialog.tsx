import { useBlockConversation } from '@chat/state/useBlockConversation';
import { useGetConversationFromNetwork } from '@chat/state/useGetConversationFromNetwork';
import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ChatBlockRequest } from './data/chatBlockDialog';
import { CHAT_EVENTS } from './events';
import { getModalStrings } from './logic/blocking';

type Props = ChatBlockRequest & { close: () => void };

export function ChatBlockDialog(props: Props) {
  const { width } = useWindowDimensions();
  return (
    <Modal
      showModal
      setShowModal={props.close}
      component={<ModalBody {...props} />}
      modalStyles={{
        modalBodyStyle: { width: isPlatform('web') ? 300 : 0.8 * width, maxWidth: '100%', borderRadius: 20 },
      }}
    />
  );
}

function ModalBody({ conversationId, isBlocked, personName, close }: Props) {
  const block = useBlockConversation();
  const fetchConversation = useGetConversationFromNetwork();
  const { title, description, ctaText } = getModalStrings({ isBlocked, personName });
  const context = { conversationId };
  useOnMount(() => Analytics.impressionEvent({ category: CHAT_EVENTS.BLOCK_DIALOG, context }));

  const cancel = () => {
    Analytics.clickEvent({ category: CHAT_EVENTS.BLOCK_CANCEL, context });
    close();
  };
  const [press, isRunning] = useRun(async () => {
    Analytics.clickEvent({ category: isBlocked ? CHAT_EVENTS.UNBLOCK_DIALOG : CHAT_EVENTS.BLOCK, context });
    if (!(await block({ id: conversationId, blocked: !isBlocked }))) return;
    fetchConversation(conversationId, true);
    close();
  });

  return (
    <View style={styles.body}>
      <Text category="h4" weight="bold" role="heading">
        {title}
      </Text>
      <Text category="b2" color="medium">
        {description}
      </Text>
      <View style={styles.buttons}>
        <Button color="tertiary" disableElevation onPress={cancel} style={styles.button}>
          Cancel
        </Button>
        <Button color="critical" disableElevation onPress={press} style={styles.button}>
          {isRunning ? <ThreeDotsLoader /> : ctaText}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 8 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12 },
  button: { flex: 1, minHeight: 44 },
});
