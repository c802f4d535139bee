import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { readRecords } from '@storefront/shell/api/readRecords';
import { CATEGORY_BACKGROUND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { WidgetAnimator } from '@storefront/ui-kit/widgets/WidgetAnimator';
import { memo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { PressableCard } from '../PressableCard';
import { StoreWidgetBrandImage } from '../StoreWidgetBrandImage';
import { useCtaHandler } from '../useCtaHandler';
import type { CtaRecord } from '../widgetRecord';
import { COPIES } from './copies';

type MediaCard = { id: string; backgroundImage?: string; brandImage?: string; cta?: CtaRecord };

export type Collection = {
  /** "STORE" also shows which store the pictures are from. */
  type?: string;
  data?: MediaCard[];
};

type Props = {
  collection?: Collection;
  widgetId: string;
  /** The background of the panel. */
  backgroundType?: string | null;
  /** The link of all cards; without it each card has its own. */
  collectionCta?: CtaRecord;
};

const GAP = 16;

/** Cards that scroll by themselves. */
export const MediaCollection = memo(function MediaCollection({
  collection,
  widgetId,
  backgroundType,
  collectionCta,
}: Props) {
  const { value } = useTheme();
  const openCta = useCtaHandler();
  const cards = readRecords(collection?.data);
  const eventOf = ({ id }: MediaCard, index: number) => ({
    category: HOME_EVENTS.MEDIA_CARD((backgroundType || 'image').toLowerCase()),
    label: id,
    context: widgetId,
    value: index,
  });
  const { rowChanged, cardChanged } = useSeenCards(cards, (card, index) =>
    Analytics.impressionEvent(eventOf(card, index)),
  );
  if (!cards.length) return null;

  const ctaOf = (card: MediaCard) => collectionCta ?? card.cta;
  const press = (card: MediaCard, index: number) => {
    Analytics.clickEvent(eventOf(card, index));
    const cta = ctaOf(card);
    if (cta) openCta({ ...cta, storeId: card.id });
  };

  return (
    <InView onChange={rowChanged} style={styles.strip}>
      <WidgetAnimator dividerWidth={GAP} widgetId={widgetId}>
        <View style={styles.row}>
          {cards.map((card, index) => (
            <InView
              // biome-ignore lint/suspicious/noArrayIndexKey: a store may have several cards
              key={`${index}_${card.id}`}
              onChange={isSeen => cardChanged(index, isSeen)}
            >
              <PressableCard
                accessibilityLabel={ctaOf(card)?.text || COPIES.CARD}
                renderToHardwareTextureAndroid
                onPress={() => press(card, index)}
                style={[styles.card, { backgroundColor: value['color-basic-5'] }]}
              >
                <CdnImage
                  id={getMediaUrl(card.backgroundImage, SIZE, true)}
                  fallbackId={CATEGORY_BACKGROUND_FALLBACK}
                  {...SIZE}
                />
                {collection?.type === 'STORE' && <StoreWidgetBrandImage brandImage={card.brandImage} />}
              </PressableCard>
            </InView>
          ))}
        </View>
      </WidgetAnimator>
    </InView>
  );
});

/**
 * Reports the cards that come into sight while their row is in the window. When the row returns, the card
 * that was seen last is reported again.
 */
function useSeenCards<Card>(cards: readonly Card[], report: (card: Card, index: number) => void) {
  const isRowInSight = useRef(false);
  const lastSeen = useRef(0);

  const tell = (index: number) => {
    const card = cards[index];
    if (card) report(card, index);
  };

  return {
    rowChanged(isInSight: boolean) {
      isRowInSight.current = isInSight;
      if (isInSight) tell(lastSeen.current);
    },
    cardChanged(index: number, isInSight: boolean) {
      if (!isInSight || !isRowInSight.current) return;
      lastSeen.current = index;
      tell(index);
    },
  };
}

const SIZE = { width: 120, height: 146 };

const styles = StyleSheet.create({
  // Cancels the panel's padding, so that the strip reaches both sides.
  strip: { marginTop: 16, marginHorizontal: -16 },
  row: { flexDirection: 'row', gap: GAP },
  card: { ...SIZE, borderRadius: 16, overflow: 'hidden' },
});
