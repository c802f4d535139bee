import {
  ArrowIcon,
  default as images,
  OfferIcon,
  OfferIconGreen,
  RatingStar12,
  Star10,
  SvgIcon,
} from '@fervola/design/icons';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { ImageWithLoader } from '@fervola/design/media/ImageWithLoader';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { SEARCH_RESULT_TYPE } from '@fervola/shell/enumerations';
import { getWidthHeightStyles, type ServerDimensions } from '@fervola/shell/utilities/getWidthHeightStyles';
import { memo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Suggestion } from '../data/useSearchSuggestions';
import { getTagType } from '../logic/getTagType';

export type SuggestionRowProps = {
  item: Suggestion;
  index: number;
  /** There is no row above, or it isn't a restaurant's. */
  isFirstRestaurant: boolean;
  onPress: (item: Suggestion, index: number) => void;
};

type Size = { width: number; height: number };

const isRestaurant = ({ type }: Suggestion) => type === SEARCH_RESULT_TYPE.RESTAURANT;
const OTHER: Size = { width: 48, height: 48 };
const LOGO_HEIGHT = 12;

/** The first layout, with the picture on the right. */
export const SuggestionRow = memo(function SuggestionRow({
  item,
  index,
  isFirstRestaurant,
  onPress,
}: SuggestionRowProps) {
  const size = isRestaurant(item) ? { width: 67, height: 50 } : OTHER;
  return (
    <View>
      {isFirstRestaurant && <View testID="suggestionDivider" style={styles.divider} />}
      <Pressable
        testID="suggestion"
        accessibilityRole="button"
        onPress={() => onPress(item, index)}
        style={styles.row}
      >
        <SuggestionWords item={item} star={<Star10 />}>
          <SuggestionOfferInfo item={item} />
        </SuggestionWords>
        <SuggestionPicture item={item} size={size} radius={8} />
      </Pressable>
    </View>
  );
});

/** The second layout, with the picture on the left. */
export const SuggestionRowV2 = memo(function SuggestionRowV2({ item, index, onPress }: SuggestionRowProps) {
  const size = isRestaurant(item) ? { width: 56, height: 56 } : OTHER;
  return (
    <Pressable
      testID="suggestion"
      accessibilityRole="button"
      onPress={() => onPress(item, index)}
      style={styles.row}
    >
      <View style={styles.picture}>
        <SuggestionPicture item={item} size={size} radius={12} />
      </View>
      <SuggestionWords item={item} star={<RatingStar12 />}>
        <SuggestionOfferInfoV2 item={item} />
      </SuggestionWords>
    </Pressable>
  );
});

function SuggestionPicture({ item, size, radius }: { item: Suggestion; size: Size; radius: number }) {
  const style = { borderRadius: radius };
  if (!item.imageId) return <StaticImage imageSrc={images.placeholder} imageStyle={[size, style]} />;
  return (
    <ImageWithLoader
      imageUrl={formatCloudinaryUrl(item.imageId, size.width)}
      showLoader={false}
      customStyles={style}
      {...size}
    />
  );
}

type WordsProps = { item: Suggestion; star: ReactNode; children: ReactNode };

function SuggestionWords({ item, star, children }: WordsProps) {
  return (
    <View style={styles.words}>
      <Text variant="body_B1_Bold" color="text_Highest_Emphasis" numberOfLines={1}>
        {item.name}
      </Text>
      {isRestaurant(item) ? (
        <View style={styles.line}>
          {!!item.rating && star}
          {!!item.rating && <Text variant="body_B3_Reg">{item.rating}</Text>}
          {!!item.location && (
            <Text variant="body_B3_Reg" numberOfLines={1} style={styles.place}>
              {`• ${item.location}`}
            </Text>
          )}
          {!!item.distance && <Text variant="body_B3_Reg">{`• ${item.distance}`}</Text>}
        </View>
      ) : (
        <View style={styles.line}>
          <Text variant="body_B2_Reg">{getTagType(item.type)}</Text>
          <Text variant="body_B3_Reg">•</Text>
          <Text variant="body_B2_Reg" numberOfLines={1} style={styles.place}>
            {item.additionalInfo}
          </Text>
          <SvgIcon Icon={ArrowIcon} />
        </View>
      )}
      {isRestaurant(item) && children}
    </View>
  );
}

function SuggestionOfferInfo({
  item: { offerInfo, loyaltyInfo, yelvoExclusiveStr, logo },
}: {
  item: Suggestion;
}) {
  if (!offerInfo) return null;
  return (
    <View style={styles.line}>
      {logo?.logo ? (
        <OfferLogo logo={logo.logo} style={logo.logoStyle?.imageStyle} />
      ) : (
        <OfferIcon width={16} height={16} />
      )}
      <Text variant="discount_Subheader_S1" numberOfLines={1} style={styles.offer}>
        {offerInfo}
        {!!loyaltyInfo && ` ${loyaltyInfo}`}
        {!!yelvoExclusiveStr && ' -'}
        {!!yelvoExclusiveStr && (
          <Text
            variant="discount_Subheader_S1"
            color={COLORS.custom.brenzo_yelvo_primary}
            style={styles.offer}
          >
            {` ${yelvoExclusiveStr}`}
          </Text>
        )}
      </Text>
    </View>
  );
}

function SuggestionOfferInfoV2({ item: { offerInfoV2, logoV2, offerPresentation } }: { item: Suggestion }) {
  if (!offerInfoV2) return null;
  return (
    <View style={styles.line}>
      {logoV2?.logo ? <OfferLogo logo={logoV2.logo} /> : <OfferIconGreen width={12} height={12} />}
      <Text
        variant="discount_Subheader_S1"
        color={offerPresentation?.textColour ?? undefined}
        numberOfLines={1}
        style={[styles.offer, styles.bold]}
      >
        {offerInfoV2}
      </Text>
    </View>
  );
}

function OfferLogo({ logo, style }: { logo: string; style?: ServerDimensions | null }) {
  const height = style ? getWidthHeightStyles({ width: 100, height: 100 }, style).height : LOGO_HEIGHT;
  return <ImageAutoScale source={{ uri: formatCloudinaryUrl(logo) }} height={height} />;
}

const styles = StyleSheet.create({
  divider: { height: 1, marginBottom: 20, backgroundColor: COLORS.light.border_Tertiary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 20 },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  place: { flexShrink: 1 },
  /** As wide as a restaurant's picture, so that all names begin at the same place. */
  picture: { width: 56, alignItems: 'center' },
  offer: { flexShrink: 1, textTransform: 'none', textAlign: 'center' },
  bold: { fontWeight: '700' },
});
