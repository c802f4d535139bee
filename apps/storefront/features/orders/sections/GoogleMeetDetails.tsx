import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { Logger } from '@storefront/shell/Logger';
import { useLinking } from '@storefront/ui-kit/feedback/useLinking';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MEET_JOIN_BUTTON_TEXT } from '../data/widgetOrderTexts';
import { ORDER_EVENTS } from '../events';
import { LinkCopySnackbar } from './LinkCopySnackbar';

type Props = { appointmentLink: string; orderId: string };

const MEETING_LINK_COPY_TEXT = 'Meeting link copied!';
const GOOGLE_MEET_ICON = 'static-assets/gmeet-icon';

/** The link to an online meeting, to open or to copy. */
export function GoogleMeetDetails({ appointmentLink, orderId }: Props) {
  const { value } = useTheme();
  const openLink = useLinking();
  const [message, setMessage] = useState<string>();

  const tell = (action: 'join' | 'copy') =>
    Analytics.clickEvent({ category: ORDER_EVENTS.MEETING, label: orderId, context: { orderId, action } });
  const join = () => {
    tell('join');
    openLink(appointmentLink);
  };
  const copy = async () => {
    tell('copy');
    try {
      await setStringAsync(appointmentLink);
      setMessage(MEETING_LINK_COPY_TEXT);
    } catch (failure) {
      Logger.error('Could not copy text', failure);
      setMessage('');
    }
  };

  const ground = { backgroundColor: value['color-basic-0'] };
  return (
    <View style={[styles.panel, { backgroundColor: value['color-background-secondary'] }]}>
      <View style={[styles.tile, ground]}>
        <CdnImage id={GOOGLE_MEET_ICON} width={40} height={40} />
      </View>
      <Text
        category="b2"
        weight="bold"
        numberOfLines={2}
        accessibilityRole="link"
        onPress={join}
        style={styles.link}
      >
        {appointmentLink.replace('https://', '')}
      </Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Copy the meeting link"
        hitSlop={8}
        onPress={copy}
        style={[styles.copy, ground]}
      >
        <SvgIcon icon="CopyOutline" width={16} height={16} />
      </Pressable>
      <Button size="small" elevation={0} onPress={join}>
        {MEET_JOIN_BUTTON_TEXT}
      </Button>
      <LinkCopySnackbar
        text={message}
        canShowSnackbar={message !== undefined}
        dismissSnackbar={() => setMessage(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 12 },
  tile: { borderRadius: 8, overflow: 'hidden' },
  link: { flex: 1, textDecorationLine: 'underline' },
  copy: { padding: 8, borderRadius: 8 },
});
