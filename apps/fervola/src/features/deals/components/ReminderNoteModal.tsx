import { IconButton } from '@fervola/components/IconButton';
import { IconType } from '@fervola/design/Icon';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { BottomSheetUtils } from '@fervola/shell/bottomSheet';
import { getDealCategoryScreenName } from '@fervola/shell/deals/analyticsNames';
import { Button } from '@foundation/buttons/Button';
import { useOnMount } from '@platform/useOnMount';
import { StyleSheet, View } from 'react-native';

type Props = {
  title?: string | null;
  description?: string | null;
  buttonText?: string;
  onConfirm?: () => void;
  restaurantId?: string;
  dealCategory?: string;
};

/** What the diner has to agree to before an offer is booked. */
export function ReminderNoteModal({
  title,
  description,
  buttonText,
  onConfirm,
  restaurantId,
  dealCategory,
}: Props) {
  const details = {
    screen: getDealCategoryScreenName(dealCategory),
    context: convertJsonToString({ restaurantID: restaurantId, title }),
  };

  useOnMount(() => logImpression(EVENTS.DISCLAIMER_VIEW, details));

  function close() {
    BottomSheetUtils.closeModal();
    logClickEvent(EVENTS.DISCLAIMER_CLOSE, details);
  }

  function confirm() {
    onConfirm?.();
    logClickEvent(EVENTS.DISCLAIMER_YES, details);
    BottomSheetUtils.closeModal();
  }

  return (
    <View testID="reminder-note" style={styles.sheet}>
      <IconButton
        type={IconType.close}
        size={12}
        accessibilityLabel="Close"
        handlePress={close}
        customStyle={styles.close}
      />
      {!!title && (
        <Text
          variant="header_H3_Black"
          color="text_Highest_Emphasis"
          textAlign="center"
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Text>
      )}
      {!!description && (
        <Text variant="body_B2_Med" color="text_Med_Emphasis" textAlign="center" style={styles.description}>
          {description}
        </Text>
      )}
      {!!(onConfirm && buttonText) && (
        <Button variant="primary" buttonSize="large" onPress={confirm}>
          {buttonText}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderColor: COLORS.light.border_Tertiary,
  },
  close: { alignSelf: 'flex-end' },
  title: { width: '90%', marginBottom: 12 },
  description: { marginBottom: 32 },
});
