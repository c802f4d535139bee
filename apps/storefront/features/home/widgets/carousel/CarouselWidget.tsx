import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useScreenFocus } from '@storefront/ui-kit/focus/useScreenFocus';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { ViewableItemsContext } from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { memo, use, useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { HOME_EVENTS } from '../../events';
import type { CtaRecord, WidgetProps } from '../widgetRecord';
import { CarouselCardContainer } from './CarouselCardContainer';

export type CarouselCard = { id: string; data: { link: string; cta?: CtaRecord } };

type Carousel = {
  widgets?: unknown;
  /** Height by width. */
  aspectRatio?: number;
};

/** Banners that start to change when they first come into view. */
export const CarouselWidget = memo(function CarouselWidget({
  widgetDetails: { id, data },
}: Pick<WidgetProps<Carousel>, 'widgetDetails'>) {
  const { onViewChange } = use(ViewableItemsContext);
  const [isWidgetViewable, setIsWidgetViewable] = useState(false);
  const [isInWindow, setIsInWindow] = useState(false);
  const [isScreenInFront, setIsScreenInFront] = useState(true);
  useScreenFocus(setIsScreenInFront);
  const cards = useMemo(() => readCards(data?.widgets), [data?.widgets]);

  useEffect(
    () =>
      onViewChange(({ item, isViewable }) => {
        // Once started, the banners go on to the last one.
        if (isViewable && item?.id === id) setIsWidgetViewable(true);
      }),
    [onViewChange, id],
  );

  if (!cards.length) return null;
  const tell = (isInView: boolean) => {
    setIsInWindow(isInView);
    if (!isInView) return;
    const label = JSON.stringify(cards.map(card => card.id));
    Analytics.impressionEvent({ category: HOME_EVENTS.CAROUSEL, label, context: id });
  };
  return (
    <InView onChange={tell} style={styles.widget}>
      <CarouselCardContainer
        cards={cards}
        isWidgetViewable={isWidgetViewable}
        isInSight={isInWindow && isScreenInFront}
        widgetId={id}
        aspectRatio={data?.aspectRatio}
      />
    </InView>
  );
});

const readCards = (list: unknown): CarouselCard[] =>
  Array.isArray(list) ? list.filter(card => typeof card?.data?.link === 'string' && card.data.link) : [];

const styles = StyleSheet.create({ widget: { marginTop: 24 } });
