import { Analytics } from '@storefront/shell/analytics/Analytics';
import { entriesOf } from '@storefront/ui-kit/format/entriesOf';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { memo, useMemo, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import type { CardPage } from '../../data/home';
import { HOME_EVENTS } from '../../events';
import { WidgetHeader } from '../WidgetHeader';
import type { WidgetProps } from '../widgetRecord';
import { CategoryCard, type CategoryCardRecord } from './CategoryCard';
import {
  calculateCategoryCardLeftMargin,
  calculateCategoryCardTopMargin,
  useGetCategoryCardWidth,
} from './cardGeometry';
import { EmptyFollowStore } from './EmptyFollowStore';
import { SeeMore } from './SeeMore';
import { useGridPages } from './useGridPages';

export type Grid = CardPage<CategoryCardRecord> & { layout?: { columns?: number } };

type Props = Pick<WidgetProps<Grid>, 'widgetDetails' | 'scrollToIndex'>;

/** Cards of stores or categories side by side, a page at a time. */
export const GridWidget = memo(function GridWidget({ widgetDetails, scrollToIndex }: Props) {
  const { id, title, context, data } = widgetDetails;
  const isFollowedStores = context?.subType === 'FOLLOWED_DORIV';
  const held = data?.cards;
  const cards = useMemo(() => entriesOf(held), [held]);
  const columns = Math.floor(Number(data?.layout?.columns)) || 0;
  const perRow = columns > 0 ? columns : 2;
  const cardWidth = useGetCategoryCardWidth(perRow, isFollowedStores);
  const { shown, hasButton, canExpand, isLoading, expand, fold } = useGridPages(widgetDetails, cards);
  const box = useRef<ViewInstance>(null);

  if (!cards.length && !isFollowedStores) return null;

  const onSeeMore = (isMore: boolean) => {
    if (isMore) return expand();
    box.current?.measureInWindow((_x, y) => scrollToIndex?.(y));
    fold();
  };

  return (
    <InView onChange={isSeen => isSeen && Analytics.impressionEvent({ category: HOME_EVENTS.GRID })}>
      <View ref={box} collapsable={false} style={styles.widget}>
        <WidgetHeader title={title} />
        {cards.length ? (
          <View style={styles.cards}>
            {shown.map((card, index) => (
              <WidgetBoundary
                // biome-ignore lint/suspicious/noArrayIndexKey: cards of categories have no ids
                key={`${index}_${card.storeId}`}
                record={card}
              >
                <CategoryCard
                  categoryCardInfo={card}
                  cardWidth={cardWidth}
                  widgetId={id}
                  widgetName={title}
                  index={index}
                  subType={context?.subType}
                  isFollowedStoreWidget={isFollowedStores}
                  style={{
                    marginLeft: calculateCategoryCardLeftMargin(index, perRow, isFollowedStores),
                    marginTop: calculateCategoryCardTopMargin(index, perRow, isFollowedStores),
                  }}
                />
              </WidgetBoundary>
            ))}
          </View>
        ) : (
          <EmptyFollowStore widgetDetails={widgetDetails} />
        )}
        {hasButton && (
          <SeeMore onPress={onSeeMore} expand={canExpand} loading={isLoading} widgetDetails={widgetDetails} />
        )}
      </View>
    </InView>
  );
});

const styles = StyleSheet.create({
  widget: { marginTop: 24 },
  // One pixel of slack, as rounded widths could push a row's last card down.
  cards: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: 16, marginRight: 15 },
});
