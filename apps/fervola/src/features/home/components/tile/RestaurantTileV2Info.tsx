import { useReactiveVar } from '@apollo/client/react';
import images, { VegIcon } from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { proxyConfigVariable } from '@fervola/graphql/clientState';
import { DEFAULT_CARD_WIDTH } from '@fervola/shell/constants';
import { isIOS } from '@fervola/shell/platformFlags';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { Highlight, OfferInfoV3, RestaurantInfo } from '../../logic/restaurantTile';

type Props = { restaurantInfo: RestaurantInfo; onPress: () => void; newCardWidth?: number };

/** Turns the server's colour keys into colours; until the server has sent them, texts keep their own. */
function useColours() {
  const mapping = useReactiveVar(proxyConfigVariable)?.dlsColorMapping;
  return (key?: string | null) => mapping?.[key ?? ''];
}

/** A restaurant's cuisines, location and offers. */
export function RestaurantTileV2Info({
  restaurantInfo,
  onPress,
  newCardWidth: width = DEFAULT_CARD_WIDTH,
}: Props) {
  const { costForTwo, vegClassifier, locationInfo, vendorHighlights, offerInfoV3 } = restaurantInfo;
  const colourOf = useColours();
  const cuisines = restaurantInfo.cuisines?.filter(Boolean).join(' • ');
  const color = colourOf('text_color_med_emphasis') ?? 'text_Med_Emphasis';
  const coupon = offerInfoV3?.couponOffer;
  const couponColour = coupon?.style?.textColour;

  return (
    <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.card}>
      {!!cuisines && !!costForTwo && (
        <View style={[styles.line, styles.first]}>
          <View style={styles.start}>
            {!!vegClassifier && <VegIcon />}
            <Text
              variant="body_B3_Reg"
              color={color}
              numberOfLines={1}
              style={[styles.beforeEnd, { width: 0.55 * width, marginLeft: vegClassifier ? 3 : 0 }]}
            >
              {cuisines}
            </Text>
          </View>
          <Text variant="body_B3_Reg" color={color} style={styles.end}>
            {costForTwo}
          </Text>
        </View>
      )}
      {locationInfo && (
        <View style={[styles.line, styles.second]}>
          <Text
            variant="body_B3_Reg"
            color={color}
            numberOfLines={1}
            style={[styles.beforeEnd, { width: 0.55 * width }]}
          >
            {locationInfo.formattedAddress}
          </Text>
          <Text variant="body_B3_Reg" color={color} style={styles.end}>
            {locationInfo.distanceString}
          </Text>
        </View>
      )}
      {vendorHighlights && (
        <ScrollView
          horizontal
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          style={styles.highlights}
        >
          {/* On a phone a touch that the card itself takes scrolls nothing inside of it. */}
          <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={styles.highlightsContent}>
            {vendorHighlights.map(
              (highlight, index) =>
                highlight && (
                  <RestaurantHighlightChip
                    // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same title.
                    key={`${highlight.title}-${index}`}
                    restaurantHightlight={highlight}
                  />
                ),
            )}
          </Pressable>
        </ScrollView>
      )}
      {offerInfoV3 && <RestaurantOfferStrip offerInfoV3={offerInfoV3} cardWidth={width} />}
      {!!coupon?.title && (
        <Text
          variant="V2.body2.condensed.medium"
          color={colourOf(couponColour) ?? couponColour ?? undefined}
          numberOfLines={1}
          style={[styles.coupon, { width: 0.75 * width }]}
        >
          {coupon.title}
        </Text>
      )}
    </Pressable>
  );
}

export function RestaurantHighlightChip({
  restaurantHightlight: highlight,
}: {
  restaurantHightlight: Highlight;
}) {
  const colourOf = useColours();
  const { title, logo, style } = highlight;
  const backgroundColor = colourOf(style?.bgColour) ?? COLORS.custom.background_Tertiary;
  return (
    <View style={[styles.chip, { backgroundColor }]}>
      {logo ? (
        <ImageWithLoader
          imageUrl={formatCloudinaryUrl(logo.logo, LOGO)}
          width={LOGO}
          height={LOGO}
          resizeMode="cover"
          showLoader
        />
      ) : (
        <StaticImage imageSrc={images.placeholder} imageStyle={{ width: LOGO, height: LOGO }} />
      )}
      <Text
        variant="V2.body2.condensed.medium"
        color={colourOf(style?.textColour) ?? style?.textColour ?? undefined}
        style={styles.chipText}
      >
        {title}
      </Text>
    </View>
  );
}

/** The restaurant's own offer, otherwise one of a payment method. */
export function RestaurantOfferStrip({
  offerInfoV3,
  cardWidth,
}: {
  offerInfoV3: OfferInfoV3;
  cardWidth: number;
}) {
  const colourOf = useColours();
  const { vendorOffer, paymentOffer, offerLogo } = offerInfoV3;
  const offer = vendorOffer ?? paymentOffer;
  if (!offer) return null;

  const color = colourOf(offer.style?.textColour) ?? offer.style?.textColour ?? undefined;
  const backgroundColor = colourOf(offer.style?.bgColour) ?? COLORS.custom.transparent;
  return (
    <View style={[styles.strip, { backgroundColor }]}>
      <View style={styles.start}>
        {vendorOffer && offerLogo && (
          <ImageAutoScale
            source={{ uri: formatCloudinaryUrl(offerLogo.logo) }}
            height={20}
            style={styles.offerLogo}
          />
        )}
        <Text
          variant={vendorOffer ? 'V2.body1.condensed.bold' : 'V2.body1.condensed.medium'}
          color={color}
          numberOfLines={1}
          style={[styles.beforeEnd, { maxWidth: (vendorOffer ? 0.55 : 0.7) * cardWidth }]}
        >
          {`${offer.title ?? ''} ${offer.subtitle ?? ''}`}
        </Text>
      </View>
      <Text
        variant={vendorOffer ? 'V2.body2.condensed.bold' : 'V2.body1.condensed.medium'}
        color={color}
        style={styles.end}
      >
        {offer.subtext}
      </Text>
    </View>
  );
}

const LOGO = 12;
const { light, custom } = COLORS;

const styles = StyleSheet.create({
  card: {
    paddingBottom: 12,
    borderWidth: 0.5,
    borderColor: light.border_Tertiary,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: light.background_Primary,
    elevation: 5,
    shadowColor: isIOS ? custom.shadow_common : custom.shadow_light,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginHorizontal: 12,
  },
  first: { marginTop: 8 },
  second: { marginTop: 2 },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  // On a narrow phone the price stays whole, and the text before it is shortened.
  end: { flexShrink: 0 },
  beforeEnd: { flexShrink: 1 },
  highlights: { height: 22, marginTop: 8, flexGrow: 0 },
  highlightsContent: { flexDirection: 'row', paddingHorizontal: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 6,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
  chipText: { marginLeft: 3, marginVertical: 2 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 12,
    marginHorizontal: 12,
    paddingVertical: 5,
    paddingLeft: 8,
    paddingRight: 12,
    borderRadius: 8,
  },
  offerLogo: { marginRight: 6 },
  coupon: { marginTop: 10, marginBottom: -2, marginLeft: 12 },
});
