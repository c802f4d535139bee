import { LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { scaleSize } from '@fervola/design/theme/scaleSize';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { Button } from '@foundation/buttons/Button';
import type { ComponentProps } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Props = {
  text?: string | null;
  onPress?: () => void;
  /** A second line on the button. */
  subText?: string | null;
  subTextStyle?: StyleProp<TextStyle>;
  /** A note above the button. */
  proceedNoteText?: string | null;
  calloutTextStyle?: StyleProp<TextStyle>;
  customVariant?: ComponentProps<typeof Button>['variant'];
  style?: StyleProp<ViewStyle>;
  screenName?: string;
  /** With a logo the button is a flat strip in the server's colours. */
  primaryLogo?: string | null;
  metaInfo?: { ctaBgColor?: string | null; ctaTextColor?: string | null } | null;
};

const LOGO_SIZE = 20;

/** The "pay" button, which floats over the lower end of a page. */
export function PayBillCta({ primaryLogo, metaInfo, ...rest }: Props) {
  const { text, onPress } = rest;
  const { bottom } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={GRADIENT_COLORS.white_gradient}
      style={[styles.fade, { paddingBottom: scaleSize(18) + bottom }]}
    >
      {primaryLogo ? (
        <Pressable
          testID="SimilarRest"
          accessibilityRole="button"
          accessibilityLabel={text || 'Pay bill'}
          onPress={onPress}
          style={[styles.strip, { backgroundColor: metaInfo?.ctaBgColor || undefined }]}
        >
          {!!text && (
            <Text variant="button_Text_BT2" style={{ color: metaInfo?.ctaTextColor || undefined }}>
              {text}
            </Text>
          )}
          <ImageWithLoader
            imageUrl={formatCloudinaryUrl(primaryLogo, LOGO_SIZE)}
            width={LOGO_SIZE}
            height={LOGO_SIZE}
          />
        </Pressable>
      ) : (
        <FullButton {...rest} />
      )}
    </LinearGradient>
  );
}

function FullButton({
  text,
  onPress,
  subText,
  subTextStyle,
  proceedNoteText,
  calloutTextStyle,
  customVariant = 'primary',
  style,
  screenName,
}: Omit<Props, 'primaryLogo' | 'metaInfo'>) {
  const isOnCart = screenName === LOG_SCREEN_NAME.PAYMENT_CART;
  return (
    <View style={[styles.panel, !isOnCart && styles.white]}>
      {!!proceedNoteText && (
        <Text testID="proceed_Note" variant="body_B3_Med" style={[styles.note, calloutTextStyle]}>
          {proceedNoteText}
        </Text>
      )}
      <Button
        testID="pay_Bill_CTA"
        buttonSize="large"
        variant={customVariant}
        onPress={onPress}
        style={[styles.button, style]}
      >
        <Text testID="titleTestID" variant="body_B1_Bold" color="background_Primary">
          {text}
        </Text>
        {!!subText && (
          <Text
            testID="subtitle_TestID"
            variant="body_B3_Reg"
            color="background_Primary"
            style={subTextStyle}
          >
            {`\n${subText}`}
          </Text>
        )}
      </Button>
    </View>
  );
}

const WIDTH = 0.9 * WINDOW_WIDTH;

const styles = StyleSheet.create({
  fade: {
    position: 'absolute',
    bottom: 0,
    width: WINDOW_WIDTH,
    alignItems: 'center',
    paddingTop: scaleSize(37),
  },
  strip: {
    width: WIDTH,
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 12,
  },
  panel: {
    width: '100%',
    alignItems: 'center',
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  white: { backgroundColor: COLORS.light.background_Primary },
  note: { marginBottom: 8, color: COLORS.custom.grey15dark },
  button: { width: WIDTH },
});
