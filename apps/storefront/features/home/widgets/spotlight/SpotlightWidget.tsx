import { snapCard, snapList } from '@platform/snapToCards';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { readRecords } from '@storefront/shell/api/readRecords';
import { usePages } from '@storefront/ui-kit/hooks/usePages';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useMemo } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { useCtaHandler } from '../useCtaHandler';
import type { WidgetProps } from '../widgetRecord';
import { SpotlightWidgetHeader } from './SpotlightWidgetHeader';
import { StoreCard, type StoreCardRecord } from './StoreCard';

type Spotlight = { showLogo?: boolean | null; cards?: StoreCardRecord[] };
type Props = Pick<WidgetProps<Spotlight>, 'widgetDetails' | 'style'>;

const SIDE = 16;
/** The key needs the index, as a store may have several cards. */
const keyOf = ({ id }: StoreCardRecord, index: number) => `${index}_${id}`;

/** Stores on large cards, one at a time. */
export const SpotlightWidget = memo(function SpotlightWidget({
  widgetDetails: { id, title, subtitle, theme, data },
  style,
}: Props) {
  const openCta = useCtaHandler();
  const { width } = useWindowDimensions();
  const cards = useMemo(() => readRecords(data?.cards), [data?.cards]);
  const cardWidth = Math.ceil(0.82 * (width - 2 * SIDE));

  const tellCard = (index: number) =>
    Analytics.impressionEvent({
      category: HOME_EVENTS.SPOTLIGHT_CARD,
      label: cards[index]?.id,
      context: id,
      value: index,
    });
  // Only the card at rest counts as in view, as the next one always peeks in.
  const { list, page, paging } = usePages<StoreCardRecord>({
    count: cards.length,
    width: cardWidth + SIDE,
    onSwipe: tellCard,
  });
  const widgetChanged = (isSeen: boolean) => {
    if (!isSeen) return;
    Analytics.impressionEvent({ category: HOME_EVENTS.SPOTLIGHT, context: id });
    tellCard(page);
  };
  if (!cards.length) return null;

  return (
    <InView
      onChange={widgetChanged}
      style={[styles.band, { backgroundColor: theme?.backgroundColor }, style]}
    >
      <SpotlightWidgetHeader title={title} subtitle={subtitle} widgetTheme={theme} />
      <FlatList
        ref={list}
        horizontal
        data={cards}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <View style={snapCard}>
            <WidgetBoundary record={item}>
              <StoreCard
                storeCardInfo={item}
                cardWidth={cardWidth}
                onPress={openCta}
                widgetId={id}
                index={index}
                showLogo={data?.showLogo}
                widgetTheme={theme}
              />
            </WidgetBoundary>
          </View>
        )}
        ItemSeparatorComponent={Gap}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.cards}
        {...paging}
        {...snapList(cardWidth + SIDE, SIDE)}
      />
    </InView>
  );
});

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  band: { marginTop: 24, paddingVertical: 24 },
  cards: { paddingHorizontal: SIDE },
  gap: { width: SIDE },
});
