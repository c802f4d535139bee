import { Icon, IconType } from '@fervola/design/Icon';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { getVariant } from '@fervola/design/utilities/getVariant';
import type { DealCartScreenQuery } from '@fervola/graphql/generated/dealCartScreen';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { ImageBackground } from '@platform/ImageBackground';
import { Picture } from '@platform/Picture';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

type CartWidgets = NonNullable<NonNullable<DealCartScreenQuery['dealCartScreen']>['cartWidget']>;
type PlanWidget = Extract<CartWidgets[number], { __typename: 'YelvoPlanAddedWidget' }>;
type Props = { data: NonNullable<PlanWidget['data']> };

/** The membership that is bought with a booking. */
export const YelvoPlanAppliedWidget = memo(function YelvoPlanAppliedWidget({ data }: Props) {
  const { tag, title, subtitle, cta, savingBenefitsImage: benefit, yelvoArrowImage } = data;
  const benefitHeight = Number((benefit?.imageStyle as { height?: number } | null)?.height) || 12;

  function openBenefits() {
    if (!cta?.link) return;
    logClickEvent(EVENTS.BENEFITS_CLICK, { screen: LOG_SCREEN_NAME.DEAL_CART });
    handleNavigation(cta.link);
  }

  return (
    <ImageBackground
      source={{ uri: formatCloudinaryUrl(data.backgroundImage, WINDOW_WIDTH - 32) }}
      imageStyle={styles.round}
      style={styles.card}
    >
      {!!yelvoArrowImage && (
        <Picture source={{ uri: formatCloudinaryUrl(yelvoArrowImage, 92) }} style={styles.arrow} />
      )}
      {!!tag?.text && (
        <View style={styles.tag}>
          <Text
            variant="discount_Subheader_S1"
            color={tag.color || 'text_Button_Primary'}
            style={styles.bold}
          >
            {tag.text}
          </Text>
        </View>
      )}
      <View style={styles.row}>
        <View style={styles.words}>
          {!!title?.text && (
            <View style={styles.title}>
              {!!benefit?.src && (
                <ImageAutoScale source={{ uri: formatCloudinaryUrl(benefit.src) }} height={benefitHeight} />
              )}
              <Text
                variant={getVariant(title.variant, 'body_B2_Bold')}
                color={title.color || undefined}
                style={styles.shrinking}
              >
                {title.text}
              </Text>
            </View>
          )}
          {!!subtitle?.text && (
            <Text
              variant={getVariant(subtitle.variant, 'body_B3_Reg')}
              color={subtitle.color || undefined}
              style={styles.subtitle}
            >
              {subtitle.text}
            </Text>
          )}
        </View>
        <View style={styles.prices}>
          {data.showStrikeThroughPrice && (
            <Text variant="captionText" color="text_Med_Emphasis" style={styles.struck}>
              {data.basePrice}
            </Text>
          )}
          {!!data.finalPrice && (
            <Text variant="body_B2_Bold" color="text_High_Emphasis">
              {data.finalPrice}
            </Text>
          )}
        </View>
      </View>
      {!!cta?.text && (
        <Pressable accessibilityRole="link" hitSlop={10} onPress={openBenefits} style={styles.link}>
          <Text variant="button_Text_BT5" color="text_Med_Emphasis" style={styles.bold}>
            {cta.text}
          </Text>
          <Icon type={IconType.chevronRight} size={12} fillColor="text_Med_Emphasis" />
        </Pressable>
      )}
    </ImageBackground>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 16, marginBottom: 24, paddingHorizontal: 16, paddingBottom: 20 },
  round: { borderRadius: 20 },
  arrow: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 92,
    height: 84,
    borderBottomRightRadius: 20,
  },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: COLORS.light.positive,
  },
  bold: { fontWeight: '700' },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 10 },
  words: { flex: 1, paddingRight: 50 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
  subtitle: { marginTop: 6 },
  prices: { alignItems: 'flex-end' },
  struck: { textDecorationLine: 'line-through' },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 10 },
});
