import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { convertJsonToString } from '@fervola/shell/analytics/convertJsonToString';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { POSITION } from '@fervola/shell/constants';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

type TextLook = { variant?: string | null; style?: StyleProp<TextStyle> };

type Props = {
  data?: {
    text?: string | null;
    icon?: string | null;
    iconPosition?: string | null;
    parentStyle?: {
      style?: StyleProp<ViewStyle>;
      angle?: number | null;
      gradientType?: string | null;
      gradientColor?: readonly string[] | null;
    } | null;
    textStyle?: (TextLook & { shouldAllowParser?: boolean | null; htmlDictionary?: TextLook | null }) | null;
    containerStyle?: StyleProp<ViewStyle>;
  } | null;
  /** Logged with the impression; without a context no impression is logged. */
  context?: object;
};

/** A box with what the diner should know before paying or coming. */
export function TextBannerV2({ data, context }: Props) {
  const details = context && convertJsonToString(context);
  useEffect(() => {
    if (!details) return;
    const { REVIEW_BOOKING } = LOG_SCREEN_NAME;
    logImpression(EVENTS.DISCLAIMER_BANNER, { screen: REVIEW_BOOKING, context: details });
  }, [details]);

  if (!data?.text) return null;
  const { text, icon, iconPosition, parentStyle, textStyle, containerStyle } = data;
  const emphasis = textStyle?.htmlDictionary;

  const iconAt = (side: 'LEFT' | 'RIGHT') =>
    !!icon &&
    iconPosition?.includes(side) && (
      <View
        style={{
          flex: 1,
          alignItems: side === 'LEFT' ? 'flex-start' : 'flex-end',
          justifyContent: BOTTOM.includes(iconPosition) ? 'flex-end' : 'flex-start',
        }}
      >
        <ImageAutoScale source={{ uri: formatCloudinaryUrl(icon) }} />
      </View>
    );

  return (
    <View style={[styles.container, containerStyle]}>
      <LinearGradient
        testID="parentContainer"
        colors={parentStyle?.gradientColor ?? GRADIENT_COLORS.savings_widget_gradient}
        gradientType={
          parentStyle?.gradientType === 'Horizontal' ? GradientVariant.horizontal : GradientVariant.vertical
        }
        angle={parentStyle?.angle ?? 0}
        style={[styles.panel, parentStyle?.style]}
      >
        {iconAt('LEFT')}
        <Text
          testID="widgetText"
          variant={getVariant(textStyle?.variant, 'body_B3_Reg')}
          allowParser={textStyle?.shouldAllowParser}
          parserDictionary={{
            em: {
              tag: Text,
              props: { variant: getVariant(emphasis?.variant, 'body_B3_Reg'), style: emphasis?.style },
            },
          }}
          style={[styles.text, textStyle?.style]}
        >
          {text}
        </Text>
        {iconAt('RIGHT')}
      </LinearGradient>
    </View>
  );
}

const BOTTOM: string[] = [POSITION['LEFT-BOTTOM'], POSITION['RIGHT-BOTTOM']];

const styles = StyleSheet.create({
  container: {
    marginTop: 12,
    marginHorizontal: 16,
    borderRadius: 16,
    backgroundColor: COLORS.light.background_Primary,
  },
  panel: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 14,
    borderRadius: 16,
  },
  text: { width: '90%', marginTop: 1 },
});
