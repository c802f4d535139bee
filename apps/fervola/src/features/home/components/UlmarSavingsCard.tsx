import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { BRENZO_YELVO_LOGO } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { useOnMount } from '@platform/useOnMount';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { savingsRow } from './savingsRow';

type Props = {
  data?: {
    title?: string | null;
    amount?: string | null;
    subtitle?: string | null;
    cta?: { link?: string | null; text?: string | null } | null;
    logoUrl?: string | null;
    logoStyle?: unknown;
  } | null;
  verticalPosition?: number;
};

/** What a member has saved so far. */
export function UlmarSavingsCard({ data, verticalPosition }: Props) {
  const { title, amount, subtitle, cta, logoUrl } = data ?? {};
  const logoStyle = (data?.logoStyle ?? {}) as ViewStyle & { width?: number; height?: number };
  const details = {
    screen: LOG_SCREEN_NAME.FV_HOME,
    position: verticalPosition,
    context: cta?.link ?? undefined,
  };

  useOnMount(() => logImpression(EVENTS.MEMBERSHIP_SECTION, details));

  function follow() {
    if (cta?.link) handleNavigation(cta.link);
    logClickEvent(EVENTS.MEMBERSHIP_SECTION_CLICK, details);
  }

  return (
    <View testID="ulmarSavingsWidgetId" style={[savingsRow.row, styles.row]}>
      <View style={[styles.logo, logoStyle]}>
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(logoUrl || BRENZO_YELVO_LOGO, logoStyle.width)}
          width={logoStyle.width}
          height={logoStyle.height}
          resizeMode="contain"
        />
      </View>
      <Text variant="body_B2_Med" numberOfLines={3} allowParser style={styles.text}>
        {`${title ?? ''} ${amount ?? ''} ${subtitle ?? ''}`}
      </Text>
      {!!cta?.text && (
        <Pressable
          testID="ulmarSavingsButton"
          accessibilityRole="button"
          hitSlop={8}
          onPress={follow}
          style={styles.button}
        >
          <Text variant="button_Text_BT5" color="brenzo_Yelvo" textAlign="center">
            {cta.text}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { margin: 20 },
  logo: { top: -2 },
  text: { flex: 4, paddingHorizontal: 10 },
  button: {
    width: 70,
    height: 30,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.custom.button_primary_border,
    backgroundColor: COLORS.custom.button_primary,
  },
});
