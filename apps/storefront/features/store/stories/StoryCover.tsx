import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useCopyToClipboard } from '@storefront/ui-kit/feedback/useCopyToClipboard';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COVER_COPIES } from './copies';
import type { StoriesAnalytics } from './logic/storiesAnalytics';

type Props = {
  /** The link to the last story. */
  link: string;
  analytics: StoriesAnalytics;
  renderCloseComponent: () => ReactNode;
  onClose: () => void;
  goToChat: () => void;
};

/** The page after the last story, which offers to share it or to write to the seller. */
export function StoryCover({ link, analytics, renderCloseComponent, onClose, goToChat }: Props) {
  const { value } = useTheme();
  const { top } = useSafeAreaInsets();
  const copy = useCopyToClipboard();
  useEffect(() => analytics.sendEndCoverImpression(), [analytics]);

  const pressCopy = () => {
    analytics.sendShareClick();
    copy({ message: link });
  };
  const pressChat = () => {
    analytics.sendChatWithUsClick();
    if (isPlatform('web')) onClose();
    goToChat();
  };

  return (
    <View style={styles.cover}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Cancel"
        hitSlop={16}
        onPress={onClose}
        style={[styles.close, { top: top + SpacingValue['space-medium'] }]}
      >
        {renderCloseComponent()}
      </Pressable>
      <Text weight="bold" color="color-basic-0">
        {COVER_COPIES.LOVE}
      </Text>
      <View style={[styles.link, { borderColor: value['color-basic-45'] }]}>
        <Text category="b2" color="color-basic-0" numberOfLines={1} style={styles.address}>
          {link}
        </Text>
        <Pressable accessibilityRole="button" hitSlop={12} onPress={pressCopy}>
          <Text category="b3" weight="bold" color="color-basic-0">
            {COVER_COPIES.COPY}
          </Text>
        </Pressable>
      </View>
      <Text category="b2" weight="medium" color="color-basic-0" style={styles.questions}>
        {COVER_COPIES.QUESTIONS}
      </Text>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={pressChat} style={styles.chat}>
        <SvgIcon icon="Chat" width={16} height={16} color="color-basic-0" />
        <Text category="b2" weight="bold" color="color-basic-0">
          {COVER_COPIES.CHAT}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  close: { position: 'absolute', right: SpacingValue['space-medium'], zIndex: 1 },
  link: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: SpacingValue['space-x-small'],
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 24,
  },
  address: { flex: 1 },
  questions: { marginTop: 80 },
  chat: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: SpacingValue['space-x-small'] },
});
