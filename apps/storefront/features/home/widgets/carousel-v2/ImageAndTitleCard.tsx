import { LinearGradient } from '@platform/LinearGradient';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImageBackground } from '@storefront/ui-kit/media/CdnImageBackground';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { type ComponentProps, memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ViewEvents } from '../../logic/pre-search/transformCarouselWidgetV2';
import { useWidgetAnalytics } from '../../useWidgetAnalytics';
import { PressableCard } from '../PressableCard';
import { useCtaHandler } from '../useCtaHandler';
import type { CtaRecord } from '../widgetRecord';

type Props = {
  title?: string;
  imageId?: string;
  cta?: CtaRecord;
  slug?: string;
  analytics?: ViewEvents;
  cardWidth?: number;
  /** The shade's colours, from the lower edge to the middle. */
  gradientColors?: readonly [string, string];
  textStyle?: StyleProp<TextStyle>;
  titleProps?: ComponentProps<typeof Text>;
  rootStyle?: StyleProp<ViewStyle>;
};

export const DEFAULTS = {
  CARD_HEIGHT: 90,
  CARD_WIDTH: 140,
  GRADIENT_COLORS: ['rgba(2, 6, 12, 1)', 'rgba(2, 6, 12, 0)'],
} as const;

const BOTTOM = { x: 0.5, y: 1 };
const MIDDLE = { x: 0.5, y: 0.5 };

/** A picture with its name on a shade along the lower edge. */
export const ImageAndTitleCard = memo(function ImageAndTitleCard({
  title,
  imageId,
  cta,
  slug,
  analytics,
  cardWidth = DEFAULTS.CARD_WIDTH,
  gradientColors = DEFAULTS.GRADIENT_COLORS,
  textStyle,
  titleProps,
  rootStyle,
}: Props) {
  const { value } = useTheme();
  const openCta = useCtaHandler();
  const { onMountAnalytics, onClickAnalytics } = useWidgetAnalytics();
  const size = { width: cardWidth, height: DEFAULTS.CARD_HEIGHT };
  const press = () => {
    onClickAnalytics(analytics?.clickEventData);
    if (cta) openCta({ link: cta.link, type: cta.type }, slug);
  };

  return (
    <InView onChange={() => onMountAnalytics(analytics?.impressionEventData)} style={rootStyle}>
      <PressableCard onPress={press}>
        <CdnImageBackground
          id={getMediaUrl(imageId, size, true)}
          {...size}
          style={[styles.rounded, { backgroundColor: value['color-basic-15'] }]}
          imageStyle={styles.rounded}
        >
          <LinearGradient
            colors={gradientColors}
            start={BOTTOM}
            end={MIDDLE}
            style={[size, styles.rounded]}
          />
          <Text
            category="b3"
            weight="medium"
            color="color-basic-0"
            numberOfLines={1}
            {...titleProps}
            style={[styles.title, textStyle]}
          >
            {title}
          </Text>
        </CdnImageBackground>
      </PressableCard>
    </InView>
  );
});

const styles = StyleSheet.create({
  rounded: { borderRadius: 12 },
  title: { position: 'absolute', left: 12, right: 12, bottom: 12 },
});
