import { useReactiveVar } from '@apollo/client/react';
import { LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { FONT_CONSTANTS } from '@fervola/shell/constants';
import { useOnMount } from '@platform/useOnMount';
import { StyleSheet, View } from 'react-native';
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
type VendorOffer = {
  type?: Words;
  /** May hold `em` markup. */
  title?: Words;
  subtitle?: Words;
  header?: { title?: Words; imageId?: Words; headerStyling?: { titleColor?: Words } | null } | null;
  cta?: { text?: Words; metaInfo?: { ctaTextColor?: Words } | null } | null;
};
type Props = OfferCardProps<VendorOffer> & {
  showEmoji?: boolean;
  isDealOrder?: boolean | null;
  dealProperties?: { dealCardGradient?: readonly Words[] | null } | null;
};

const DEAL_ANGLE = 92.74;

/** The restaurant's own discount. */
export function VendorOfferCard(props: Props) {
  const { type, title, subtitle, header, cta, isCardBig, isPayBillModal, isDealOrder } = props;
  const { restaurantId, index, showMargin, showOfferDetails, disableOnPress, payBillStyles } = props;
  const assets = useReactiveVar(proxyConfigVariable)?.assets;
  const place = { restaurantId, index, title, imageId: header?.imageId };
  const [typeVariant, titleVariant, subtitleVariant] = lineVariants(isCardBig, isPayBillModal);
  const gradient = props.dealProperties?.dealCardGradient?.filter(colour => colour !== null);

  useOnMount(() => logCardView('discount', place));

  function press() {
    showOfferDetails?.(props);
    logCardPress('discount', place);
  }

  return (
    <OfferCardFrame
      testID="vendorOfferCard"
      onPress={showOfferDetails && !disableOnPress ? press : undefined}
      hasMargin={showMargin && !isCardBig}
      style={isPayBillModal ? payBillStyles : isCardBig ? BIG_CARD : styles.small}
    >
      {isDealOrder && (
        <LinearGradient
          colors={gradient?.length ? gradient : GRADIENT_COLORS.tolq_card_gradient}
          angle={DEAL_ANGLE}
          style={CARD_FILL}
        />
      )}
      <View style={styles.label}>
        {header?.imageId ? (
          <ImageAutoScale source={{ uri: formatCloudinaryUrl(header.imageId) }} height={LABEL_HEIGHT} />
        ) : (
          <Text
            variant={isCardBig ? 'button_Text_BT4' : 'tagText'}
            color={header?.headerStyling?.titleColor || 'primary'}
          >
            {header?.title?.toUpperCase()}
          </Text>
        )}
      </View>
      <View style={[styles.texts, isPayBillModal && styles.textsHigher]}>
        <Text variant={typeVariant} numberOfLines={1}>
          {type}
        </Text>
        <Text
          variant={titleVariant}
          color="text_Highest_Emphasis"
          numberOfLines={1}
          allowParser
          parserDictionary={isCardBig ? BIG_TAGS : SMALL_TAGS}
          style={heavy}
        >
          {title}
        </Text>
        <Text variant={subtitleVariant} numberOfLines={1}>
          {subtitle}
        </Text>
      </View>
      {props.showEmoji && (
        <>
          <StaticImage
            imageSrc={{ uri: formatCloudinaryUrl(assets?.heartEyeEmoji?.url, 44) }}
            imageStyle={styles.heartEyes}
          />
          <StaticImage
            imageSrc={{ uri: formatCloudinaryUrl(assets?.specEyeEmoji?.url, 52) }}
            imageStyle={styles.glasses}
          />
        </>
      )}
      {isDealOrder && (
        <StaticImage
          imageSrc={{ uri: formatCloudinaryUrl(assets?.yelvoBenefitArrow?.url, 56) }}
          imageStyle={styles.arrow}
        />
      )}
      {!!cta?.text && (
        <View style={styles.footer}>
          <CtaLine text={cta.text} color={cta.metaInfo?.ctaTextColor} />
        </View>
      )}
    </OfferCardFrame>
  );
}

const heavy = { fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BLACK };
const emphasised = (variant: 'header_H3_Black' | 'header_H4_Black') => ({
  em: { tag: Text, props: { variant, color: COLORS.light.text_Highest_Emphasis, style: heavy } },
});
const BIG_TAGS = emphasised('header_H3_Black');
const SMALL_TAGS = emphasised('header_H4_Black');
const LABEL_HEIGHT = 16;

const styles = StyleSheet.create({
  small: { width: 143, height: SMALL_CARD_HEIGHT },
  label: { position: 'absolute', top: 16, left: 12, right: 12 },
  texts: { paddingTop: 70, paddingHorizontal: 12, gap: 2 },
  textsHigher: { paddingTop: 60 },
  heartEyes: { position: 'absolute', left: -12, bottom: 16, width: 44, height: 44 },
  glasses: { position: 'absolute', right: -14, top: 12, width: 52, height: 52 },
  arrow: { position: 'absolute', right: 0, bottom: 0, width: 56, height: 62, borderBottomRightRadius: 19 },
  footer: { position: 'absolute', left: 12, bottom: 12 },
});
