import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { ScreenModal } from '@fervola/design/ScreenModal';
import { Text } from '@fervola/design/text/Text';
import type { TextVariant } from '@fervola/design/text/variants';
import { COLORS } from '@fervola/design/theme/colors';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { SCREEN_HEIGHT, SCREEN_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import { isPrePaid } from '@fervola/shell/deals/categories';
import { Button } from '@foundation/buttons/Button';
import type { ButtonVariant } from '@foundation/buttons/buttonColors';
import { useOnMount } from '@platform/useOnMount';
import { memo } from 'react';
import { type ImageStyle, Pressable, type StyleProp, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from './ActivityIndicator';

type Props = {
  isVisible?: boolean;
  title?: string | null;
  /** A headline over the title. */
  errorText?: string | null;
  errorTextVariant?: TextVariant;
  errorTextColour?: string;
  /** The label of one wide button. */
  cta?: string | null;
  onCtaPress?: () => void;
  actions?: readonly { text: string; variant?: ButtonVariant; handleClick?: () => void }[];
  /** Without a picture a spinner turns. */
  iconUrl?: string | null;
  iconStyle?: StyleProp<ImageStyle>;
  noHeaderIcon?: boolean;
  dealCategory?: string | null;
};

/** Covers the screen while a step runs, and then says how it went. */
export const LoadingPopup = memo(function LoadingPopup({
  isVisible = false,
  title,
  errorText,
  errorTextVariant = 'body_B1_Bold',
  errorTextColour = 'negative',
  cta,
  onCtaPress,
  actions = [],
  iconUrl,
  iconStyle,
  noHeaderIcon = false,
  dealCategory,
}: Props) {
  useOnMount(() => {
    if (!isVisible) return;
    const context = convertJsonToString({ title: errorText ?? undefined, description: title ?? undefined });
    logImpression(EVENTS.BOOKING_POPUP_VIEW, { screen: LOG_SCREEN_NAME.BOOKING_SUCCESS, context });
  });

  const isPrepaid = isPrePaid(dealCategory);
  const words = { textAlign: isPrepaid ? ('left' as const) : ('center' as const) };
  const actionWidth = isPrepaid ? SCREEN_WIDTH * 0.36 : (SCREEN_WIDTH - 80) / actions.length;

  function drawTop() {
    if (noHeaderIcon) return <View style={styles.gap} />;
    if (iconUrl) return <ImageWithLoader imageUrl={iconUrl} customStyles={iconStyle} />;
    return (
      <View style={styles.spinner}>
        <ActivityIndicator size="large" color={COLORS.custom.loading} />
      </View>
    );
  }

  return (
    <ScreenModal transparent animationType="slide" visible={isVisible}>
      <View style={styles.screen}>
        <View testID="loadingPopup" style={[styles.card, !isPrepaid && styles.centred]}>
          {drawTop()}
          <View style={styles.texts}>
            {!!errorText && (
              <Text
                testID="errorText"
                variant={errorTextVariant}
                color={errorTextColour}
                style={[styles.headline, words]}
              >
                {errorText}
              </Text>
            )}
            <Text
              testID="titleText"
              variant="body_B2_Reg"
              color="text_Med_Emphasis"
              style={[styles.title, words]}
            >
              {title}
            </Text>
            {!!cta && (
              <Pressable accessibilityRole="button" onPress={onCtaPress} style={styles.cta}>
                <Text variant="button_Text_BT3" color="text_Button_Primary">
                  {cta}
                </Text>
              </Pressable>
            )}
            {actions.length > 0 && (
              <View style={styles.actions}>
                {actions.map(({ text, variant, handleClick }, index) => (
                  <Button
                    // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may say the same.
                    key={`${text}-${index}`}
                    testID="primary-button"
                    variant={variant}
                    buttonSize="medium"
                    textVariant="button_Text_BT3"
                    onPress={handleClick}
                    style={[styles.action, { width: actionWidth }]}
                  >
                    {text}
                  </Button>
                ))}
              </View>
            )}
          </View>
        </View>
      </View>
    </ScreenModal>
  );
});

const { light } = COLORS;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: light.background_Overlay_Dark,
  },
  card: {
    width: WINDOW_WIDTH - 64,
    minHeight: SCREEN_HEIGHT * 0.25,
    marginHorizontal: 16,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: light.background_Primary,
  },
  centred: { alignItems: 'center' },
  gap: { height: 24 },
  spinner: { marginTop: 36, marginBottom: 40 },
  texts: { marginHorizontal: 16, marginBottom: 16 },
  headline: { marginBottom: 8 },
  title: { marginBottom: 10 },
  cta: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SCREEN_WIDTH - 80 - 32,
    height: 52,
    marginTop: 20,
    borderRadius: 14,
    backgroundColor: light.text_Button_Secondary,
    boxShadow: '0px -1px 6px rgba(0,0,0,0.2)',
  },
  actions: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 12,
  },
  action: { flexShrink: 1 },
});
