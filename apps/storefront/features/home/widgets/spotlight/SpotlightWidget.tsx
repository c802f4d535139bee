import { snapCard, snapList } from '@platform/snapToCards';
import { readRecords } from '@storefront/features/store/data/readRecords';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { memo, useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { useCtaHandler } from '../useCtaHandler';
import { useSeenCards } from '../useSeenCards';
import type { WidgetProps } from '../widgetRecord';
import { SpotlightWidgetHeader } from './SpotlightWidgetHeader';
import { StoreCard, type StoreCardRecord } from './StoreCard';

type Spotlight = { showLogo?: boolean | null; cards?: StoreCardRecord[] };
type Props = Pick<WidgetProps<Spotlight>, 'widgetDetails' | 'style'>;

const SIDE = 16;
/** A store may have several cards. */
const keyOf = ({ id }: StoreCardRecord, index: number) => `${index}_${id}`;

/** Stores on large cards, one at a time. */
export const SpotlightWidget = memo(function SpotlightWidget({
  widgetDetails: { id, title, subtitle, theme, data },
  style,
}: Props) {
  const openCta = useCtaHandler();
  const { width } = useWindowDimensions();
  const cards = useMemo(() => readRecords(data?.cards), [data?.cards]);
  const { rowChanged, cardChanged } = useSeenCards(cards, ({ id: label }, value) =>
    Analytics.impressionEvent({
      category: HOME_EVENTS.SPOTLIGHT_CARD,
      label,
      context: id,
      value,
    }),
  );
  if (!cards.length) return null;

  const cardWidth = Math.ceil(0.82 * (width - 2 * SIDE));
  const widgetChanged = (isSeen: boolean) => {
    if (isSeen) Analytics.impressionEvent({ category: HOME_EVENTS.SPOTLIGHT, context: id });
    rowChanged(isSeen);
  };

  return (
    <InView
      onChange={widgetChanged}
      style={[styles.band, { backgroundColor: theme?.backgroundColor }, style]}
    >
      <SpotlightWidgetHeader title={title} subtitle={subtitle} widgetTheme={theme} />
      <IOFlatList
        horizontal
        data={cards}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <InView onChange={isSeen => cardChanged(index, isSeen)} style={snapCard}>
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
          </InView>
        )}
        ItemSeparatorComponent={Gap}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        contentContainerStyle={styles.cards}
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
