import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useChatBlockedErrorSnackbarHandler } from './data/useChatBlockedErrorSnackbarHandler';
import { CHAT_EVENTS } from './events';
import { getSnackbarText } from './logic/blocking';

const SNACKBAR_TIMEOUT = 5000;

/** The notice that nothing can be sent, for whoever raises it through `useChatBlockedErrorSnackbarHandler`. */
export const ChatBlockedErrorSnackbarProvider = () =>
  useChatBlockedErrorSnackbarHandler().isOpen && (
    <Portal>
      <ChatBlockedSnackbar />
    </Portal>
  );

function ChatBlockedSnackbar() {
  const { blockedInfo, extraStyle, dataHandler } = useChatBlockedErrorSnackbarHandler();
  const { bottom } = useSafeAreaInsets();
  const isDesktop = useIsDesktop();
  const close = useEffectEvent(() => dataHandler(false));

  // Another conversation's notice has its full time; the same one again changes nothing.
  const subject = JSON.stringify([blockedInfo, extraStyle]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    Analytics.impressionEvent({ category: CHAT_EVENTS.BLOCKED_NOTICE });
    const timer = setTimeout(() => close(), SNACKBAR_TIMEOUT);
    return () => clearTimeout(timer);
  }, [subject]);

  return (
    <Snackbar
      isActive
      isAutoDismiss={false}
      accessoryLeft={<SvgIcon icon="InfoFilled" width={20} height={20} color="color-positive-500" />}
      touchableRight={
        <SvgIcon
          icon="CrossFilled"
          width={20}
          height={20}
          color="color-basic-0"
          accessibilityLabel="Close"
          testID="close-icon-cta"
          onPress={() => dataHandler(false)}
        />
      }
      style={[
        styles.bar,
        isDesktop ? styles.desktop : { marginBottom: Math.max(bottom, SpacingValue['space-x-large']) },
        extraStyle,
      ]}
    >
      <Text category="b2" color="color-basic-0" testID="snackbar-text">
        {getSnackbarText(blockedInfo)}
      </Text>
    </Snackbar>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 12, marginHorizontal: SpacingValue['space-medium'] },
  desktop: {
    width: '100%',
    maxWidth: 740,
    marginHorizontal: 'auto',
    marginBottom: SpacingValue['space-x-large'],
  },
});
