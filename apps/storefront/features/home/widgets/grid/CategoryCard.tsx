import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { RootRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { CATEGORY_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { StoreMedia } from '@storefront/ui-kit/media/StoreMedia';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { PressableCard } from '../PressableCard';
import { StoreWidgetBrandImage } from '../StoreWidgetBrandImage';
import type { CtaRecord } from '../widgetRecord';
import { FollowHeart } from './FollowHeart';

export type CategoryCardRecord = {
  /** Missing on the card of a category. */
  storeId?: string;
  title?: string;
  subtitle?: string;
  /** The store's logo, or its picture among the followed stores. */
  image?: string;
  backgroundImage?: string;
  storeFollowed?: boolean;
  cta?: CtaRecord;
};

type Props = {
  categoryCardInfo: CategoryCardRecord;
  cardWidth: number;
  widgetId: string;
  widgetName?: string;
  index: number;
  subType?: string;
  titleStyle?: StyleProp<TextStyle>;
  isFollowedStoreWidget: boolean;
  style?: StyleProp<ViewStyle>;
};

export const CategoryCard = memo(function CategoryCard({
  categoryCardInfo: card,
  cardWidth,
  widgetId,
  widgetName,
  index,
  subType,
  titleStyle,
  isFollowedStoreWidget: isFollowed,
  style,
}: Props) {
  const { value } = useTheme();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const { title, subtitle, cta, storeId } = card;
  const side = { width: cardWidth, height: cardWidth };
  const picture = (isFollowed ? card.image : card.backgroundImage) || CATEGORY_BACKGROUND_FALLBACK;
  const alignment = subType !== 'RECENT_DORIV' && styles.centred;

  const event = {
    category: HOME_EVENTS.GRID_CARD,
    label: widgetId,
    context: {
      position: index,
      widgetId,
      widgetType: 'GRID_WIDGET',
      widgetName,
      vendorId: storeId || title,
      recentVisit: subtitle,
    },
  };
  const press = () => {
    if (cta?.type !== 'STORE_HOME') return;
    Analytics.clickEvent(event);
    navigation.navigate('RaviRurev', { slug: cta.link ?? '' });
  };

  return (
    <InView
      onChange={isSeen => isSeen && Analytics.impressionEvent(event)}
      style={[{ width: cardWidth }, style]}
    >
      <PressableCard accessibilityLabel="Collection" accessibilityHint={title} onPress={press}>
        <View>
          <View pointerEvents="none">
            <StoreMedia
              mediaId={getMediaUrl(picture, side, true)}
              fallbackId={getMediaUrl(CATEGORY_BACKGROUND_FALLBACK, side, true)}
              disableVideoPlay
              style={{
                width: cardWidth,
                height: isFollowed ? cardWidth : 0.8 * cardWidth,
                borderRadius: isFollowed ? 20 : 14,
                borderWidth: 1,
                borderColor: value['color-basic-5'],
              }}
            />
          </View>
          {!isFollowed && card.image ? (
            <StoreWidgetBrandImage brandImage={card.image} imageStyle={styles.logo} />
          ) : null}
          {!isFollowed && storeId ? (
            <View style={styles.follow}>
              <FollowHeart storeId={storeId} isStoreFollowed={card.storeFollowed} />
            </View>
          ) : null}
        </View>
        <View style={styles.texts}>
          <Text weight="bold" color="high" numberOfLines={isFollowed ? 2 : 1} style={[alignment, titleStyle]}>
            {title}
          </Text>
          {subtitle ? (
            <Text category="b3" color="low" numberOfLines={1} style={alignment}>
              {subtitle}
            </Text>
          ) : null}
          {cta?.text ? (
            <View style={[styles.cta, alignment]}>
              <Text color="background_Button_Primary" weight="bold" numberOfLines={1} style={styles.ctaText}>
                {cta.text}
              </Text>
              <SvgIcon icon="ChevronRight" width={14} height={14} color="background_Button_Primary" />
            </View>
          ) : null}
        </View>
      </PressableCard>
    </InView>
  );
});

const styles = StyleSheet.create({
  logo: { width: 32, height: 32, borderRadius: 8 },
  follow: { position: 'absolute', top: 12, right: 12 },
  texts: { marginTop: 12, gap: 4 },
  centred: { textAlign: 'center', justifyContent: 'center' },
  cta: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  ctaText: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 16,
    letterSpacing: 1.5,
    textTransform: 'uppercase',
  },
});
