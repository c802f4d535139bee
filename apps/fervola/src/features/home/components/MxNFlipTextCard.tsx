import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View } from 'react-native';
import { savingsRow } from './savingsRow';

type Props = {
  data: {
    text?: string | null;
    logoImage?: string | null;
    secondaryLogoImage?: string | null;
    cta?: { link?: string | null } | null;
  };
  verticalPosition?: number;
};

/** A member's benefits; the second logo links to more. */
export function MxNFlipTextCard({ data, verticalPosition }: Props) {
  const { text, logoImage, secondaryLogoImage, cta } = data;
  const details = {
    screen: LOG_SCREEN_NAME.FV_HOME,
    position: getPosition(verticalPosition),
    context: text ?? undefined,
  };

  useOnMount(() => logImpression(EVENTS.MEMBERSHIP_SECTION, details));

  function follow() {
    if (cta?.link) handleNavigation(cta.link);
    logClickEvent(EVENTS.MEMBERSHIP_SECTION_CLICK, details);
  }

  return (
    <View testID="savingWidgetId" style={[savingsRow.row, styles.row]}>
      <Picture
        source={{ uri: formatCloudinaryUrl(logoImage, 60) }}
        resizeMode="contain"
        style={styles.logo}
      />
      <Text variant="body_B2_Med" numberOfLines={3} allowParser style={styles.text}>
        {text}
      </Text>
      {!!secondaryLogoImage && (
        <Pressable accessibilityRole="button" accessibilityLabel="Membership" onPress={follow}>
          <Picture
            source={{ uri: formatCloudinaryUrl(secondaryLogoImage, 65) }}
            resizeMode="contain"
            style={styles.secondLogo}
          />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginHorizontal: 16, marginVertical: 20 },
  logo: { width: 60, height: 30, left: -15 },
  text: { flex: 2, paddingHorizontal: 10 },
  secondLogo: { width: 65, height: 30, left: 10 },
});
