import { LinearGradient } from '@platform/LinearGradient';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { SPOTLIGHT_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StarSellerBadge } from '@storefront/ui-kit/widgets/StarSellerBadge';
import { useStarSeller } from '@storefront/ui-kit/widgets/useStarSeller';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { getSpotlightWidgetGradientColors } from '../gradientColors';
import { PressableCard } from '../PressableCard';
import { StoreWidgetBrandImage } from '../StoreWidgetBrandImage';
import type { useCtaHandler } from '../useCtaHandler';
import { WidgetLabelAndTitles } from '../WidgetLabelAndTitles';
import type { CtaRecord, WidgetTheme } from '../widgetRecord';

const COPIES = { SHOP_NOW: 'Shop Now' };

export type StoreCardRecord = {
  /** The store's id. */
  id: string;
  name?: string;
  categories?: string[];
  badges?: { badgeType?: string }[];
  backgroundImage?: string;
  /** Six hexadecimal digits. */
  overlayColor?: string;
  label?: string;
  title?: string;
  subtitle?: string;
  brandImage?: string;
  cta?: CtaRecord;
};

type Props = {
  storeCardInfo: StoreCardRecord;
  cardWidth: number;
  onPress: ReturnType<typeof useCtaHandler>;
  widgetId: string;
  index: number;
  showLogo?: boolean | null;
  widgetTheme?: WidgetTheme;
};

export const StoreCard = memo(function StoreCard({
  storeCardInfo: card,
  cardWidth,
  onPress,
  widgetId,
  index,
  showLogo = true,
  widgetTheme,
}: Props) {
  const { value } = useTheme();
  const image = { width: cardWidth, height: Math.ceil(0.88 * cardWidth) };

  const press = (category: string) => {
    Analytics.clickEvent({ category, label: card.id, context: widgetId, value: index });
    onPress({ ...card.cta, storeId: card.id });
  };

  return (
    <View style={{ width: cardWidth }}>
      <PressableCard
        accessibilityLabel={[card.name, card.label, card.title, card.subtitle].filter(Boolean).join(', ')}
        onPress={() => press(HOME_EVENTS.SPOTLIGHT_CARD)}
        style={[styles.image, image, { backgroundColor: value['color-basic-5'] }]}
      >
        <CdnImage
          id={getMediaUrl(card.backgroundImage, image, true)}
          fallbackId={SPOTLIGHT_BACKGROUND_FALLBACK}
          {...image}
        />
        <Titles card={card} />
        {showLogo && (
          <StoreWidgetBrandImage
            brandImage={card.brandImage}
            imageStyle={{ width: cardWidth / 5, height: image.height / 4.3, borderRadius: 12 }}
            surfaceStyle={styles.logo}
          />
        )}
      </PressableCard>
      <View style={styles.footer}>
        <Facts card={card} color={widgetTheme?.color} />
        <Button
          disableElevation
          onPress={() => press(HOME_EVENTS.SPOTLIGHT_SHOP_NOW)}
          style={[
            styles.button,
            { backgroundColor: widgetTheme?.buttonBackgroundColor || value['color-positive-500'] },
          ]}
          textStyle={[styles.buttonText, { color: widgetTheme?.buttonTextColor || value['color-basic-0'] }]}
        >
          {card.cta?.text || COPIES.SHOP_NOW}
        </Button>
      </View>
    </View>
  );
});

function Titles({ card: { overlayColor, label, title, subtitle } }: { card: StoreCardRecord }) {
  if (!label && !title && !subtitle) return null;
  const [from, to] = getSpotlightWidgetGradientColors(overlayColor);
  const texts = (
    <WidgetLabelAndTitles label={label} title={title} subtitle={subtitle} titleStyle={styles.title} />
  );
  if (!from || !to) return <View style={styles.titles}>{texts}</View>;
  return (
    <LinearGradient colors={[from, to, to]} locations={[0, 0.5, 1]} style={styles.titles}>
      {texts}
    </LinearGradient>
  );
}

function Facts({ card: { name, categories, badges }, color }: { card: StoreCardRecord; color?: string }) {
  const isStarSeller = useStarSeller(badges);
  return (
    <View style={styles.facts}>
      <View style={styles.name}>
        <Text
          category="h5"
          weight="bold"
          color={color || 'high'}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.shrink}
        >
          {name}
        </Text>
        {isStarSeller && <StarSellerBadge iconSize={14} />}
      </View>
      {Array.isArray(categories) && categories.length > 0 && (
        <Text category="b2" color={color || 'medium'} numberOfLines={1}>
          {categories.join(', ')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  image: { borderRadius: 20, overflow: 'hidden' },
  titles: { ...StyleSheet.absoluteFill, padding: 16 },
  title: { marginRight: 8 },
  logo: { left: 16, bottom: 16, borderRadius: 12 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 12 },
  facts: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  button: { minHeight: 30, maxWidth: '50%', borderRadius: 8 },
  buttonText: { fontSize: 16 },
});
