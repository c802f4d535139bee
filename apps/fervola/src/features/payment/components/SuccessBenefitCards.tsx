import { Celebration } from '@fervola/components/Celebration';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { YELVO_WHITE_CLOUDINARY_URL } from '@fervola/shell/constants';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { EMOJI_GLASS } from '@foundation/animations/emojiGlass';
import { LottieView } from '@platform/LottieView';
import { Picture } from '@platform/Picture';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

type Words = string | null;
type SuccessTexts = { bottomText1?: Words; bottomText2?: Words; bottomText3?: Words };

const RUPEE = STRING_LABELS.INR_CURRENCY_SYMBOL;

type YelvoProps = {
  savingsValue?: Words;
  successAnimationData?: SuccessTexts | null;
  /** Whether the diner is a member, who sees the membership's logo. */
  userStatus?: boolean | null;
  yelvoLogoStyle?: { height?: number } | null;
  yelvoLogoUrl?: Words;
};

/** The savings on the bill. */
export function SuccessYelvoBenefitCard({
  savingsValue,
  successAnimationData,
  userStatus,
  yelvoLogoStyle,
  yelvoLogoUrl,
}: YelvoProps) {
  const { bottomText1, bottomText2, bottomText3 } = successAnimationData ?? {};
  return (
    <View style={[styles.card, styles.green]}>
      <Celebration style={styles.confetti} />
      <View style={[styles.texts, !bottomText2 && styles.spaced]}>
        {!!savingsValue && (
          <Text variant="header_H4" color="background_Primary">
            {`${RUPEE}${savingsValue} `}
            {!!bottomText1 && (
              <Text variant="subheader_S1_Reg" color="background_Primary">
                {bottomText1}
              </Text>
            )}
          </Text>
        )}
        {!!bottomText2 && (
          <View style={styles.row}>
            <Text variant="subheader_S1_Reg" color="text_Button_Primary">
              {bottomText2}
            </Text>
            {userStatus && <MembershipLogo url={yelvoLogoUrl} height={yelvoLogoStyle?.height ?? 16.5} />}
          </View>
        )}
        {!!bottomText3 && (
          <Text variant="subheader_S1_Reg" color="text_Button_Primary">
            {bottomText3}
          </Text>
        )}
      </View>
      <LottieView source={EMOJI_GLASS as never} autoPlay loop={false} style={styles.emoji} />
    </View>
  );
}

export const MembershipLogo = ({ url, height }: { url?: Words; height: number }) => (
  <ImageAutoScale
    source={{ uri: formatCloudinaryUrl(url || YELVO_WHITE_CLOUDINARY_URL) }}
    height={height}
    style={styles.membership}
  />
);

type TolqProps = {
  gradientImage?: Words;
  logo?: Words;
  savingsValue?: Words;
  savingsText?: { title?: Words } | null;
  logoStyle?: StyleProp<ImageStyle>;
};

/** The savings on the bill during the festival. */
export const SuccessTolqBenefitCard = ({
  gradientImage,
  logo,
  savingsValue,
  savingsText,
  logoStyle,
}: TolqProps) => (
  <View style={[styles.card, styles.strip]}>
    {!!gradientImage && (
      <Picture source={{ uri: gradientImage }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    )}
    <Celebration style={styles.confetti} />
    <View style={styles.festival}>
      {!!savingsValue && (
        <Text variant="header_H4" color="background_Primary" numberOfLines={1}>
          {`${RUPEE}${savingsValue} `}
          {!!savingsText?.title && (
            <Text variant="subheader_S1_Reg" color="background_Primary">
              {savingsText.title}
            </Text>
          )}
        </Text>
      )}
    </View>
    {!!logo && (
      <View style={styles.pill}>
        <Picture source={{ uri: logo }} resizeMode="contain" style={[styles.logo, logoStyle]} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -100,
    marginHorizontal: 20,
    overflow: 'hidden',
    borderRadius: 20,
    elevation: 10,
  },
  green: { backgroundColor: COLORS.custom.background_green },
  strip: { height: 74 },
  confetti: { height: 150 },
  texts: { flex: 1, paddingTop: 20, paddingLeft: 20, marginBottom: 18, marginRight: 50 },
  spaced: { padding: 5, paddingTop: 25, paddingLeft: 25 },
  row: { flexDirection: 'row', alignItems: 'center' },
  membership: { marginHorizontal: 8, marginTop: 3 },
  emoji: { width: 70, height: 70, marginRight: 12 },
  festival: { flex: 1, marginLeft: 20 },
  pill: {
    width: 71,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 20,
    borderRadius: 20,
    backgroundColor: COLORS.custom.white,
  },
  logo: { width: 51, height: 17 },
});
