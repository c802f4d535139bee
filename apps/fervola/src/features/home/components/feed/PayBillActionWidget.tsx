import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Button } from '@foundation/buttons/Button';
import { ImageBackground } from '@platform/ImageBackground';
import { useOnMount } from '@platform/useOnMount';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type Props = {
  data?: {
    title?: string | null;
    subText?: string | null;
    text?: string | null;
    cloudinaryImageId?: string | null;
    cta?: { link?: string | null } | null;
  } | null;
  verticalPosition: number;
};

/** "Pay bill", for a diner who already sits at the table. */
export const PayBillActionWidget = memo(function PayBillActionWidget({ data, verticalPosition }: Props) {
  const { title, subText, text, cloudinaryImageId, cta } = data ?? {};
  const details = {
    screen: LOG_SCREEN_NAME.FV_HOME,
    position: getPosition(verticalPosition),
    context: title ?? '',
  };

  useOnMount(() => logImpression(EVENTS.PAY_BILL_NOW_VIEW, details));

  function pay() {
    handleNavigation(cta?.link);
    logClickEvent(EVENTS.PAY_BILL_NOW_CLICK, details);
  }

  return (
    <Pressable testID="payBillId" accessible={false} tabIndex={-1} onPress={pay} style={styles.row}>
      <ImageBackground
        source={cloudinaryImageId ? { uri: formatCloudinaryUrl(cloudinaryImageId, BANNER) } : undefined}
        resizeMode="stretch"
        style={styles.banner}
      >
        <View style={styles.texts}>
          <Text testID="title" variant="body_B2_Bold">
            {title}
          </Text>
          <Text testID="subTitle" variant="body_B2_Bold" color="primary" style={styles.subtitle}>
            {subText}
          </Text>
        </View>
      </ImageBackground>
      {!!text && (
        <View style={styles.button}>
          <Button testID="payBillButton" variant="primary" onPress={pay}>
            {text}
          </Button>
        </View>
      )}
    </Pressable>
  );
});

const BANNER = 0.75 * WINDOW_WIDTH;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', margin: 16, marginBottom: 24, paddingTop: 9 },
  banner: { width: BANNER, paddingVertical: 14, paddingHorizontal: 16 },
  texts: { width: BANNER - 65 - 32, justifyContent: 'center' },
  subtitle: { fontSize: 12 },
  button: { flexShrink: 1, marginLeft: -63, zIndex: 1 },
});
