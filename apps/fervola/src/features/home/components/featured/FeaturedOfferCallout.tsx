import { OfferIconWhite } from '@fervola/design/icons';
import { GradientVariant, LinearGradient } from '@fervola/design/LinearGradient';
import { Text } from '@fervola/design/text/Text';
import { GRADIENT_COLORS } from '@fervola/design/theme/colors';
import { getVariant } from '@fervola/design/utilities/getVariant';
import { StyleSheet } from 'react-native';
import { type OfferCalloutStyles, serverStyle } from '../../logic/featured';

type Props = { offerText?: string | null; offerCalloutStyles?: OfferCalloutStyles | null };

export function FeaturedOfferCallout({ offerText, offerCalloutStyles }: Props) {
  if (!offerText) return null;
  const { textProps, offerContainerStyle, offerTextStyle } = offerCalloutStyles ?? {};
  return (
    <LinearGradient
      colors={GRADIENT_COLORS.feat_offer_callout_gradient}
      gradientType={GradientVariant.horizontal}
      style={[styles.strip, serverStyle(offerContainerStyle)]}
    >
      <OfferIconWhite width={12} height={12} />
      <Text
        variant={getVariant(textProps?.variant, 'tagText')}
        color={textProps?.color || 'overlay_Heading_Text'}
        numberOfLines={1}
        style={serverStyle(offerTextStyle)}
      >
        {offerText}
      </Text>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderBottomRightRadius: 12,
  },
});
