import { readRecords } from '@storefront/shell/api/readRecords';
import { WidgetBoundary } from '@storefront/ui-kit/loaders/WidgetBoundary';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type CarouselCard,
  transformCarouselWidgetV2,
} from '../../logic/pre-search/transformCarouselWidgetV2';
import type { WidgetProps } from '../widgetRecord';
import { ImageAndTitleCard } from './ImageAndTitleCard';
import { ListHeader } from './ListHeader';

type Props = Pick<WidgetProps<{ cards?: CarouselCard[] }>, 'widgetDetails' | 'style'>;

const MARGIN = 16;

/** Small pictures of stores or products in a row, with a link to the stores that the shopper has visited. */
export const CarouselWidgetV2 = memo(function CarouselWidgetV2({
  widgetDetails: { id, title, data },
  style,
}: Props) {
  const cards = readRecords(data?.cards);
  const carousel = transformCarouselWidgetV2({ id, type: 'CAROUSEL_WIDGET_V2', title, data: { cards } });
  const { marginHorizontal = MARGIN } = StyleSheet.flatten(style) ?? {};

  return (
    <View style={[styles.widget, style]}>
      <ListHeader title={title ?? ''} cta={carousel.cta} analytics={carousel.analytics} />
      <IOFlatList
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        // Cancels the page's margins, so that the row runs from edge to edge.
        style={[styles.list, { marginHorizontal: -Number(marginHorizontal) }]}
        data={carousel.data.cards}
        keyExtractor={card => card.id}
        renderItem={({ item: { name, cta, slug, creatives, analytics }, index }) => (
          <View
            style={{ marginLeft: index ? 0 : MARGIN, marginRight: index === cards.length - 1 ? MARGIN : 8 }}
          >
            <WidgetBoundary record={cards[index]}>
              <ImageAndTitleCard
                title={name}
                imageId={creatives[0]?.id}
                cta={cta}
                slug={slug}
                analytics={analytics}
              />
            </WidgetBoundary>
          </View>
        )}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  widget: { marginTop: 24, marginHorizontal: MARGIN },
  list: { marginTop: 16 },
});
