import { ChatMessageInputView } from '@chat/index';
import type { ConversationFooterProps } from '@chat/views/ChatRenderContext';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { shadow } from '@storefront/design/theme/shadow';
import { useTheme } from '@storefront/design/theme/useTheme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Where the shopper writes to the seller. */
export function Composer(props: ConversationFooterProps) {
  const { value: theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.bar,
        shadow(4),
        {
          backgroundColor: theme['color-background-primary'],
          paddingBottom: bottom + SpacingValue['space-small'],
        },
      ]}
    >
      <ChatMessageInputView {...props} accessoryRight={SendButton} />
    </View>
  );
}

const SendButton = ({ send }: { send: () => void }) => (
  <SvgIcon icon="SendFilled" color="color-primary" hitSlop={12} onPress={send} accessibilityLabel="Send" />
);

const styles = StyleSheet.create({ bar: { padding: SpacingValue['space-small'] } });
