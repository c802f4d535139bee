import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Portal } from '@storefront/design/Portal';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ChatBlockedRequest } from './data/chatBlockedNotice';
import { CHAT_EVENTS } from './events';
import { getSnackbarText } from './logic/blocking';

const SNACKBAR_TIMEOUT = 5000;

type Props = ChatBlockedRequest & { close: () => void };

export const ChatBlockedSnackbar = (props: Props) => (
  <Portal>
    <Bar {...props} />
  </Portal>
);

function Bar({ blockedInfo, close }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isDesktop = useIsDesktop();

  useEffect(() => {
    Analytics.impressionEvent({ category: CHAT_EVENTS.BLOCKED_NOTICE });
    const timer = setTimeout(close, SNACKBAR_TIMEOUT);
    return () => clearTimeout(timer);
  }, [close]);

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
          onPress={close}
        />
      }
      style={[
        styles.bar,
        isDesktop ? styles.desktop : { marginBottom: Math.max(bottom, SpacingValue['space-x-large']) },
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
