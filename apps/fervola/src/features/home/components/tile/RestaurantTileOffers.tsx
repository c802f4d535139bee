import images, { OfferIcon, YelvoGradientLogo } from '@fervola/design/icons';
import { iconNamed } from '@fervola/design/icons/iconNamed';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import type { TextVariant } from '@fervola/design/text/variants';
import { COLORS, GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { SCREEN_WIDTH, YELVO_WHITE_CLOUDINARY_URL } from '@fervola/shell/constants';
import { isAndroid } from '@fervola/shell/platformFlags';
import { getWidthHeightStyles } from '@fervola/shell/utilities/getWidthHeightStyles';
import { Picture } from '@platform/Picture';
import { type ReactNode, useRef } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Availability, OfferLine, TileOffers } from '../../logic/restaurantTile';

type Props = {
  offers: TileOffers;
  status?: string | null;
  newCardWidth: number;
  customContainerStyle?: StyleProp<ViewStyle>;
};

/** Over a restaurant's picture: its offers, or why it is unavailable. */
export function RestaurantTileOffers(props: Props) {
  if (props.status) {
    return (
      <Strip {...props} customContainerStyle={undefined}>
        <View style={styles.bandRow}>
          <Text testID="offer-title" variant="discount_Subheader_S2" color={HIGHEST} style={styles.status}>
            {props.status}
          </Text>
        </View>
      </Strip>
    );
  }
  return props.offers.otherOffers?.offers?.length ? <OtherOffers {...props} /> : <OfferStrip {...props} />;
}

type StripProps = Omit<Props, 'offers' | 'status'> & { inFade?: ReactNode; children?: ReactNode };

/** The picture fades into a black band. */
const Strip = ({ newCardWidth: width, customContainerStyle, inFade, children }: StripProps) => (
  <View style={[styles.strip, { width }, customContainerStyle]}>
    <LinearGradient colors={GRADIENT_COLORS.linear} style={styles.fade}>
      {inFade}
    </LinearGradient>
    <View style={[styles.band, { width }]}>{children}</View>
  </View>
);

function OfferStrip({ offers, ...frame }: Props) {
  const { vendorOffer, extraOffer, customerOffer } = offers;
  const vendor = !!vendorOffer?.header && (
    <View style={styles.vendor}>
      <OfferIcon color={MEMBERSHIP} width={16} height={16} />
      <Text testID="offer-title" variant="discount_Header_H2" color={HIGHEST} style={styles.vendorText}>
        {`${vendorOffer.header} ${vendorOffer.offerLogo?.text ?? ''}`}
      </Text>
      {!!vendorOffer.offerLogo?.logo && <YelvoGradientLogo width={40} height={16} />}
    </View>
  );
  return (
    <Strip {...frame} inFade={vendor}>
      {extraOffer ? (
        <View style={styles.bandRow}>
          <Text testID="offer-subtitle" variant="discount_Subheader_S1" color={HIGH}>
            {extraOffer.header}
            {!!extraOffer.offerLogo?.text && (
              <Text testID="offer-subtext" variant="discount_Subheader_S1" color={HIGH}>
                {` ${extraOffer.offerLogo.text}`}
              </Text>
            )}
          </Text>
          {!!extraOffer.offerLogo?.logo && <MemberLogo offer={extraOffer} style={styles.logoAfter} />}
        </View>
      ) : (
        customerOffer && <CustomerOffer offer={customerOffer} isAlone={!vendorOffer?.header} />
      )}
    </Strip>
  );
}

type CustomerProps = { offer: NonNullable<TileOffers['customerOffer']>; isAlone: boolean };

function CustomerOffer({ offer, isAlone }: CustomerProps) {
  const { otherOfferLogo, offerLogo, additionalOffer } = offer;
  const shift = isAndroid && styles.lower;
  const laterColour = isAlone && offerLogo?.logo ? HIGHEST : HIGH;
  return (
    <View style={styles.bandRow}>
      {otherOfferLogo?.logo === 'OFFER_LOGO' ? (
        <OfferIcon color={MEMBERSHIP} width={14} height={14} />
      ) : (
        <ImageWithLoader
          imageUrl={otherOfferLogo?.logo ?? undefined}
          width={12}
          height={12}
          containerStyle={styles.logoAfter}
        />
      )}
      <Text
        testID="offer-customersubtitle"
        variant="discount_Subheader_S1"
        color={isAlone && otherOfferLogo?.logo ? HIGHEST : HIGH}
        style={[styles.customer, shift]}
      >
        {offer.header}
      </Text>
      {!!offerLogo?.text && (
        <>
          <Text
            testID="offer-customersubtext"
            variant="discount_Subheader_S1"
            color={laterColour}
            style={[styles.logoText, shift]}
          >
            {offerLogo.text}
          </Text>
          {!!offerLogo.logo && <MemberLogo offer={offer} />}
        </>
      )}
      {!!additionalOffer && (
        <Text variant="discount_Subheader_S1" color={laterColour} style={[styles.customer, shift]}>
          {additionalOffer}
        </Text>
      )}
    </View>
  );
}

type LogoProps = { offer: OfferLine; defaultHeight?: number; style?: StyleProp<ImageStyle> };

function MemberLogo({ offer, defaultHeight = 9.6, style }: LogoProps) {
  const { logoUrl, yelvoLogoStyle } = offer.offerLogo ?? {};
  const size = yelvoLogoStyle?.imageStyle as { width?: number; height?: number } | null | undefined;
  const width = size?.width || 28.7;
  const height = size?.height || defaultHeight;
  return (
    <ImageWithLoader
      imageUrl={formatCloudinaryUrl(logoUrl || YELVO_WHITE_CLOUDINARY_URL, width)}
      width={width}
      height={height}
      resizeMode="contain"
      customStyles={[style, yelvoLogoStyle?.customStyles as StyleProp<ImageStyle>]}
    />
  );
}

const NARROW = 300;

/** The restaurant's further offers as a card, with its own offers below. */
function OtherOffers({ offers: { otherOffers, vendorOffer } }: Props) {
  const width = useRef(0);
  const isNarrow = width.current <= NARROW;
  const lines = otherOffers?.offers?.filter(line => line !== null) ?? [];
  const hasVendor = !!vendorOffer?.header;
  const height = lines.length > 1 || hasVendor ? 160 : 120;
  const picture = [styles.ground, { height }];
  const { logo, logoStyle } = otherOffers?.logo ?? {};
  const logoSize = getWidthHeightStyles({ width: 60, height: 20 }, logoStyle?.imageStyle ?? {});

  return (
    <View
      style={[styles.panel, !hasVendor && styles.raised]}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
    >
      {otherOffers?.dpGradientUrl ? (
        <Picture
          source={{ uri: formatCloudinaryUrl(otherOffers.dpGradientUrl, SCREEN_WIDTH) }}
          resizeMode="stretch"
          style={picture}
        />
      ) : (
        <StaticImage imageSrc={images.black_gradient} imageStyle={picture} />
      )}
      <View style={[styles.logoRow, logoStyle?.containerStyle as StyleProp<ViewStyle>]}>
        <ImageAutoScale source={{ uri: formatCloudinaryUrl(logo) }} height={logoSize.height} />
        {!!otherOffers?.header && (
          <View style={[styles.pill, logoSize.width !== 60 && styles.pillApart]}>
            <Text testID="offer-title" variant="discount_Subheader_S1" color="text_Button_Primary">
              {otherOffers.header}
            </Text>
          </View>
        )}
      </View>
      <LinearGradient
        colors={GRADIENT_COLORS.transparent_gradient}
        gradientType={GradientVariant.horizontal}
        overrideProps={{ start: { x: 0, y: 1.2 }, end: { x: 1.2, y: 0.7 } }}
        style={styles.card}
      >
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may read the same.
          <View key={`${line.header}-${index}`}>
            {index > 0 && <View style={styles.divider} />}
            <OtherOfferLine line={line} isNarrow={isNarrow} />
          </View>
        ))}
      </LinearGradient>
      {vendorOffer && hasVendor && (
        <View
          style={[
            styles.vendorBlock,
            { width: isNarrow ? '94%' : '92%' },
            !vendorOffer.availabilityInfo?.isActive && styles.inactive,
          ]}
        >
          <View style={styles.row}>
            <OfferIcon color={MEMBERSHIP} width={16} height={16} />
            <Text
              testID="offer-title"
              variant="discount_Header_H4"
              color="background_Primary"
              style={styles.own}
            >
              {`${vendorOffer.header}  ${vendorOffer.offerLogo?.text ?? ''}`}
            </Text>
            {!!vendorOffer.offerLogo?.logo && <MemberLogo offer={vendorOffer} defaultHeight={12} />}
          </View>
          <AvailabilityMark info={vendorOffer.availabilityInfo} />
        </View>
      )}
    </View>
  );
}

const LINE_LOOKS: Record<'narrow' | 'wide', Record<'active' | 'inactive', [TextVariant, number]>> = {
  narrow: { active: ['discount_Header_H3', 40], inactive: ['discount_Header_H4', 30] },
  wide: { active: ['discount_Header_H2', 40], inactive: ['discount_Header_H3', 40] },
};

function OtherOfferLine({ line, isNarrow }: { line: OfferLine; isNarrow: boolean }) {
  const isActive = line.availabilityInfo?.isActive;
  const [variant, logoWidth] = LINE_LOOKS[isNarrow ? 'narrow' : 'wide'][isActive ? 'active' : 'inactive'];
  return (
    <View style={[styles.line, !isActive && styles.inactive]}>
      <View style={styles.row}>
        {!!line.header && (
          <Text testID="offer-title" variant={variant} color={HIGHEST} style={styles.lineText}>
            {`${line.header} ${line.offerLogo?.text ?? ''}`}
          </Text>
        )}
        {!!line.offerLogo?.logo && <YelvoGradientLogo width={logoWidth} height={isNarrow ? 18 : 20} />}
      </View>
      <AvailabilityMark info={line.availabilityInfo} />
    </View>
  );
}

function AvailabilityMark({ info }: { info?: Availability | null }) {
  if (!info?.label) return null;
  const Icon = iconNamed(info.icon);
  return (
    <View style={styles.row}>
      {Icon && (
        <View style={styles.mark}>
          <Icon />
        </View>
      )}
      <Text
        testID="offer-title"
        variant="discount_Subheader_S1"
        color={info.color || HIGH}
        style={styles.markText}
      >
        {info.label}
      </Text>
    </View>
  );
}

const { dark, light, custom } = COLORS;
const HIGHEST = dark.text_Highest_Emphasis;
const HIGH = dark.text_High_Emphasis;
const MEMBERSHIP = light.brenzo_Yelvo;

const styles = StyleSheet.create({
  strip: { position: 'absolute', bottom: 0, height: '25%', justifyContent: 'center' },
  fade: { height: 55, marginBottom: -1 },
  band: { height: 60, backgroundColor: custom.black },
  bandRow: { flexDirection: 'row', alignItems: 'center', marginTop: 5, marginLeft: 15 },
  status: { fontSize: 12, lineHeight: 12 },
  vendor: { flexDirection: 'row', alignItems: 'center', marginTop: 35, marginLeft: 16 },
  vendorText: { marginHorizontal: 5 },
  logoAfter: { marginLeft: 4 },
  customer: { marginLeft: 5, letterSpacing: 0 },
  logoText: { marginLeft: 3 },
  lower: { top: 1 },
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  raised: { paddingBottom: 12 },
  ground: { position: 'absolute', bottom: -1, width: '100%' },
  logoRow: {
    zIndex: 5,
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: 12,
    marginBottom: -10,
  },
  pill: {
    justifyContent: 'center',
    paddingHorizontal: 5,
    paddingTop: isAndroid ? 1 : 0,
    borderRadius: 20,
    backgroundColor: light.negative,
  },
  pillApart: { marginLeft: 8 },
  card: {
    width: '95%',
    alignSelf: 'center',
    paddingTop: 6,
    paddingLeft: 2,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: dark.border_Tertiary,
  },
  divider: { width: '95%', height: 1, alignSelf: 'center', backgroundColor: dark.border_Tertiary },
  line: { flexDirection: 'row', justifyContent: 'space-between', padding: 8 },
  lineText: { marginRight: 5 },
  inactive: { opacity: 0.8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  vendorBlock: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
    marginTop: 6,
    marginBottom: 8,
  },
  own: { marginTop: 2, marginHorizontal: 4 },
  mark: { marginVertical: 5, marginHorizontal: 3 },
  markText: { marginBottom: -2, fontWeight: 'bold' },
});
