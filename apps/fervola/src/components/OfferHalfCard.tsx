import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { FONT_CONSTANTS, SCREEN_HEIGHT } from '@fervola/shell/constants';
import { type OfferType, OfferTypes } from '@fervola/shell/enumerations';
import { Picture } from '@platform/Picture';
import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

export type OfferTerms = { title?: string | null; texts?: readonly (string | null)[] | null };
export type OfferHeader = {
  title?: string | null;
  headerStyling?: { titleColor?: string | null } | null;
  imageId?: string | null;
};

export type OfferHalfCardProps = {
  couponCode?: string | null;
  logo?: string | null;
  title?: string | null;
  description?: string | null;
  tnc?: OfferTerms | null;
  /** The background of the coupon's boxes. */
  offerTagColor?: string | null;
  type?: OfferType;
  headerData?: OfferHeader | null;
};

const LOGO_SIZE = 15;

/** An offer's details and terms, for the bottom sheet. */
export function OfferHalfCard({ title, description, tnc, ...offer }: OfferHalfCardProps) {
  const texts = (tnc?.texts ?? []).filter(text => text !== null);
  return (
    <View style={styles.card}>
      {offer.type && HEADERS[offer.type](offer)}
      {!!title && (
        <Text testID="HALF_CARD_COUPON_TITLE" variant="header_H5" color="text_Highest_Emphasis">
          {title}
        </Text>
      )}
      {!!description && (
        <Text testID="HALF_CARD_COUPON_DESC" variant="body_B1_Reg" style={styles.description}>
          {description}
        </Text>
      )}
      {!!tnc?.title && (
        <Text testID="HALF_CARD_TNC_TITLE" variant="body_B1_Med" style={styles.termsTitle}>
          {tnc.title}
        </Text>
      )}
      <FlatList
        data={texts}
        keyExtractor={(_, index) => `tnc_${index}`}
        showsVerticalScrollIndicator={false}
        style={styles.terms}
        renderItem={({ item }) => (
          <View style={styles.term}>
            <View style={styles.bullet} />
            <Text testID="HALF_CARD_TNC_DESC" variant="body_B1_Reg" style={styles.termText}>
              {item}
            </Text>
          </View>
        )}
      />
    </View>
  );
}

type HeaderProps = Pick<OfferHalfCardProps, 'couponCode' | 'logo' | 'offerTagColor' | 'headerData'>;

const HEADERS: Record<OfferType, (props: HeaderProps) => ReactNode> = {
  [OfferTypes.customerOffers]: props => <Coupon {...props} />,
  [OfferTypes.vendorOffer]: ({ headerData }) => (
    <View style={styles.vendor}>
      <Text
        variant="tagText"
        style={[styles.vendorTitle, { color: headerData?.headerStyling?.titleColor || COLORS.light.primary }]}
      >
        {headerData?.title?.replace('\n', '').toUpperCase()}
      </Text>
    </View>
  ),
  [OfferTypes.extraBenefit]: ({ headerData }) =>
    headerData?.imageId && (
      <Picture
        source={{ uri: formatCloudinaryUrl(headerData.imageId, undefined, undefined, false, true) }}
        resizeMode="contain"
        style={styles.benefit}
      />
    ),
  [OfferTypes.extraBenefitCoupon]: () => null,
};

/** Logo and code, joined like one ticket. */
function Coupon({ couponCode, logo, offerTagColor }: HeaderProps) {
  const box = [styles.box, !!offerTagColor && { backgroundColor: offerTagColor }];
  return (
    <View style={styles.coupon}>
      <View style={box}>
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(logo, LOGO_SIZE)}
          width={LOGO_SIZE}
          height={LOGO_SIZE}
        />
      </View>
      <View style={[box, styles.code]}>
        <Text
          testID="HALF_CARD_COUPON_CODE"
          variant="discount_Subheader_S1"
          color="text_Med_Emphasis"
          style={styles.codeText}
        >
          {couponCode}
        </Text>
      </View>
    </View>
  );
}

const { light } = COLORS;

const styles = StyleSheet.create({
  card: { flexShrink: 1, justifyContent: 'center', backgroundColor: light.background_Primary },
  description: { marginTop: 8 },
  termsTitle: { marginTop: 16 },
  terms: { maxHeight: SCREEN_HEIGHT * 0.6, marginTop: 8 },
  term: { flexDirection: 'row', marginBottom: 8 },
  bullet: {
    width: 3,
    height: 3,
    marginTop: 9,
    marginRight: 8,
    borderRadius: 1.5,
    backgroundColor: light.text_Med_Emphasis,
  },
  termText: { flex: 1 },
  vendor: { marginTop: -20, marginBottom: 5, marginRight: 40 },
  vendorTitle: {
    fontFamily: FONT_CONSTANTS.BASIS_GROTESQUE_PRO_BOLD,
    fontWeight: '900',
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: -0.3,
  },
  benefit: { width: 45, height: 50, marginTop: -30 },
  coupon: { flexDirection: 'row', flexWrap: 'wrap', marginBottom: 12 },
  box: {
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: light.border_Secondary,
    backgroundColor: light.background_Secondary,
  },
  code: { marginLeft: -1, borderLeftWidth: 0 },
  codeText: { letterSpacing: 0 },
});
