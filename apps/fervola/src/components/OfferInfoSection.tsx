import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { getTextColor } from '@fervola/design/utilities/getTextColor';
import { isAndroid } from '@fervola/shell/platformFlags';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { Button } from '@foundation/buttons/Button';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Words = string | null;

export type BookingCta = { text?: Words; link?: Words; subtext?: Words };
export type TicketContext = Partial<
  Record<'basePrice' | 'effectivePrice' | 'cartType' | 'dealCategory', string>
>;

export type BookingOffer = {
  offerLogo?: {
    logo?: Words;
    text?: Words;
    gradientColors?: readonly Words[] | null;
    logoStyle?: {
      imageStyle?: ServerDimensions | null;
      containerStyle?: unknown;
      imageContainer?: unknown;
    } | null;
  } | null;
  actionCta?: readonly (BookingCta | null)[] | null;
  yelvoExclusiveLogo?: { text?: Words; logo?: Words } | null;
  ticketCtx?: unknown;
  subheading?: Words;
  subheadingColor?: Words;
};

type Props = BookingOffer & {
  testID?: string;
  isSideSegmentVisible?: boolean;
  validityText?: Words;
  handlePrimaryButtonPress?: () => void;
  handleSecondaryButtonPress?: () => void;
};

/** The booked offer with its price and its actions. */
export function OfferInfoSection(props: Props) {
  const { offerLogo, actionCta, validityText, subheading, subheadingColor, testID } = props;
  const [first, second] = actionCta ?? [];
  return (
    <View testID={testID} style={styles.section}>
      {!!offerLogo?.text && <OfferRow {...props} />}
      {first && (
        <View style={[styles.buttons, props.isSideSegmentVisible && styles.roomBelow]}>
          <CtaButton cta={first} testID="primary-button" onPress={props.handlePrimaryButtonPress} />
          {second && (
            <CtaButton cta={second} testID="secondary-button" onPress={props.handleSecondaryButtonPress} />
          )}
        </View>
      )}
      {!!validityText && (
        <Text variant="body_B3_Med" textAlign="center">
          {validityText}
        </Text>
      )}
      {!!subheading && (
        <Text variant="body_B3_Reg" color={subheadingColor || 'text_Low_Emphasis'} textAlign="center">
          {subheading}
        </Text>
      )}
    </View>
  );
}

function OfferRow({ offerLogo, yelvoExclusiveLogo: exclusive, ticketCtx }: Props) {
  const { logo, text, gradientColors, logoStyle } = offerLogo ?? {};
  const colors = gradientColors?.filter(color => color !== null);
  const { height } = getWidthHeightStyles({ height: 12 }, logoStyle?.imageStyle ?? {});
  const price = ticketCtx as TicketContext | null | undefined;
  return (
    <View>
      {!!logo && (
        <View style={[styles.badge, logoStyle?.containerStyle as StyleProp<ViewStyle>]}>
          <View style={[styles.white, logoStyle?.imageContainer as StyleProp<ViewStyle>]}>
            <ImageAutoScale source={{ uri: formatCloudinaryUrl(logo) }} height={height} />
          </View>
        </View>
      )}
      <LinearGradient
        colors={colors?.length ? colors : GRADIENT_COLORS.offer_gradient_background}
        gradientType={GradientVariant.horizontal}
        style={styles.outline}
      >
        <View style={styles.offer}>
          <View style={styles.offerText}>
            <Text variant="body_B2_Bold" style={styles.large}>
              {text}
              {!!exclusive?.text && (
                <Text variant="body_B1_Bold" style={styles.large}>{` ${exclusive.text} `}</Text>
              )}
            </Text>
            {!!exclusive?.logo && (
              <ImageWithLoader
                imageUrl={formatCloudinaryUrl(exclusive.logo, 40.5)}
                width={40.5}
                height={13.3}
              />
            )}
          </View>
          {price && (
            <View style={styles.prices}>
              <Text variant="captionText" color="text_Button_Disabled" style={styles.struck}>
                {price.basePrice}
              </Text>
              <Text variant="body_B2_Med">{price.effectivePrice}</Text>
            </View>
          )}
        </View>
      </LinearGradient>
    </View>
  );
}

type CtaProps = { cta: BookingCta; testID: string; onPress?: () => void };

function CtaButton({ cta: { text, subtext }, testID, onPress }: CtaProps) {
  const isDisabled = subtext === 'disabled';
  return (
    <Button
      testID={testID}
      variant={(subtext ?? undefined) as ComponentProps<typeof Button>['variant']}
      isDisabled={isDisabled}
      onPress={onPress}
      style={[styles.button, subtext === 'primary' && styles.primary]}
    >
      <Text variant="button_Text_BT3" color={getTextColor(subtext, isDisabled)} style={styles.label}>
        {text}
      </Text>
    </Button>
  );
}

const OUTLINE = isAndroid ? 1.1 : 1;

const styles = StyleSheet.create({
  section: { width: '100%', padding: 16 },
  badge: { zIndex: 1, alignSelf: 'flex-start', marginLeft: 12, marginBottom: -8 },
  white: { paddingHorizontal: 4, backgroundColor: COLORS.custom.white },
  outline: { borderRadius: 12, padding: OUTLINE },
  offer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 11,
    backgroundColor: COLORS.custom.white,
  },
  offerText: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  large: { fontSize: 16 },
  prices: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 12, marginBottom: 8 },
  roomBelow: { marginBottom: 12 },
  button: { flex: 1 },
  primary: { borderRadius: 15, backgroundColor: COLORS.custom.orange },
  label: { fontWeight: '700' },
});
