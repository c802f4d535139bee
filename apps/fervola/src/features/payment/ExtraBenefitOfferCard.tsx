import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Picture } from '@platform/Picture';
import { useOnMount } from '@platform/useOnMount';
import { type ImageStyle, Pressable, StyleSheet, View } from 'react-native';
import { CtaLine } from './components/CtaLine';
import { CARD_FILL, OfferCardFrame } from './components/OfferCardFrame';
import {
  BIG_CARD,
  lineVariants,
  logCardPress,
  logCardView,
  type OfferCardProps,
  SMALL_CARD_HEIGHT,
} from './logic/offerCard';

type Words = string | null;
type Benefit = {
  type?: Words;
  title?: Words;
  subtitle?: Words;
  header?: {
    imageId?: Words;
    gradientImageId?: Words;
    yelvoBenefitArrow?: Words;
    /** Holds the logo's size as `logoStyle`. */
    imageStyle?: unknown;
  } | null;
  coupon?: { description?: Words } | null;
  adjoiningSubtext?: Words;
  adjoiningSubTextColor?: Words;
  cta?: { text?: Words; link?: Words; metaInfo?: { ctaTextColor?: Words } | null } | null;
  isAvailable?: boolean | null;
};

/** What a membership or a coupon takes off, in addition to the restaurant's own discount. */
export function ExtraBenefitOfferCard(props: OfferCardProps<Benefit>) {
  const { type, title, subtitle, header, coupon, adjoiningSubtext, cta, isCardBig, isPayBillModal } = props;
  const { restaurantId, index, showMargin, showOfferDetails, disableOnPress, payBillStyles } = props;
  const place = { restaurantId, index, title, imageId: header?.imageId };
  const color = props.isAvailable ? 'text_Highest_Emphasis' : 'text_Button_Disabled';
  const [typeVariant, titleVariant, subtitleVariant] = lineVariants(isCardBig, isPayBillModal);
  const { logoStyle } = (header?.imageStyle ?? {}) as { logoStyle?: ImageStyle };

  useOnMount(() => logCardView('yelvo', place));

  function press() {
    showOfferDetails?.(props);
    logCardPress('yelvo', place);
  }

  function buy() {
    const context = JSON.stringify({ restaurant_id: restaurantId });
    logClickEvent(EVENTS.BUY_YELVO_CLICK, { screen: LOG_SCREEN_NAME.RESTAURANT_DETAIL, context });
    handleNavigation(cta?.link);
  }

  return (
    <OfferCardFrame
      testID="extraBenefitOfferCard"
      onPress={showOfferDetails && !disableOnPress ? press : undefined}
      hasMargin={showMargin && !isCardBig}
      style={isPayBillModal ? payBillStyles : isCardBig ? BIG_CARD : styles.small}
    >
      {!!header?.gradientImageId && (
        <Picture source={{ uri: formatCloudinaryUrl(header.gradientImageId) }} style={CARD_FILL} />
      )}
      {!!header?.yelvoBenefitArrow && (
        <Picture
          source={{ uri: formatCloudinaryUrl(header.yelvoBenefitArrow, ARROW.width) }}
          style={styles.arrow}
        />
      )}
      <View style={styles.top}>
        {!!header?.imageId && (
          <Picture
            source={{ uri: formatCloudinaryUrl(header.imageId) }}
            resizeMode="contain"
            style={isPayBillModal ? LOGO : [LOGO, logoStyle]}
          />
        )}
        {!!coupon?.description && (
          <View style={styles.tag}>
            <Text variant="body_B3_Med" color="background_Primary" numberOfLines={1}>
              {coupon.description}
            </Text>
          </View>
        )}
      </View>
      <View style={[styles.texts, isPayBillModal && styles.textsHigher]}>
        <Text variant={typeVariant} color={color} numberOfLines={1}>
          {type}
        </Text>
        <Text variant={titleVariant} color={color} numberOfLines={1} style={heavy}>
          {title}
        </Text>
        <Text variant={subtitleVariant} color={color} numberOfLines={1}>
          {subtitle}
        </Text>
        {!!adjoiningSubtext && (
          <Text variant="body_B3_Med" color={props.adjoiningSubTextColor || undefined} numberOfLines={1}>
            {adjoiningSubtext}
          </Text>
        )}
        {!!cta?.link && !!cta.text && (
          <Pressable accessibilityRole="link" hitSlop={8} onPress={buy} style={styles.link}>
            <CtaLine text={cta.text} color={cta.metaInfo?.ctaTextColor} />
          </Pressable>
        )}
      </View>
    </OfferCardFrame>
  );
}

const ARROW = { width: 56, height: 62 };
const LOGO = { width: 40, height: 25 };

const heavy = { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK };

const styles = StyleSheet.create({
  small: { width: 138, height: SMALL_CARD_HEIGHT },
  arrow: { ...ARROW, position: 'absolute', right: 0, bottom: 0, borderBottomRightRadius: 19 },
  top: {
    position: 'absolute',
    top: 12,
    left: 12,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
    backgroundColor: COLORS.custom.brownBackground,
  },
  texts: { paddingTop: 70, paddingHorizontal: 12, gap: 2 },
  textsHigher: { paddingTop: 55 },
  link: { alignSelf: 'flex-start', marginTop: 4 },
});
