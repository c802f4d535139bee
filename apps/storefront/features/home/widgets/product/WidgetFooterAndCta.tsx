import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { InView } from '@storefront/ui-kit/viewport/InView';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

export const TEST_IDS = { CHAT_CTA: 'chat-cta', SAHRE_CTA: 'share-cta' };

type Props = {
  detailsComponent: ReactElement;
  onPressChat: () => void;
  onPressShare: () => void;
  onChatImpression: (isInView: boolean) => void;
  onShareImpression: (isInView: boolean) => void;
};

export function WidgetFooterAndCta({
  detailsComponent,
  onPressChat,
  onPressShare,
  onChatImpression,
  onShareImpression,
}: Props) {
  const { value } = useTheme();
  const button = [styles.button, { borderColor: value['color-basic-15'] }];
  return (
    <View style={styles.footer}>
      <View style={styles.details}>{detailsComponent}</View>
      <InView onChange={onChatImpression}>
        <Button
          color="tertiary"
          disableElevation
          testID={TEST_IDS.CHAT_CTA}
          onPress={onPressChat}
          style={button}
        >
          <View style={styles.chat}>
            <SvgIcon icon="Chat" width={14} height={14} color="color-basic-75" />
            <Text category="b2" weight="medium" color="color-basic-75">
              Chat
            </Text>
          </View>
        </Button>
      </InView>
      <InView onChange={onShareImpression}>
        <Button
          color="tertiary"
          disableElevation
          testID={TEST_IDS.SAHRE_CTA}
          accessibilityLabel="Share"
          onPress={onPressShare}
          style={button}
        >
          <SvgIcon icon="Share" width={14} height={14} color="color-basic-75" />
        </Button>
      </InView>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', marginTop: 8, gap: 8 },
  details: { flex: 1 },
  button: { height: 42, minWidth: 42, borderRadius: 8, borderWidth: 1, paddingHorizontal: 12 },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
