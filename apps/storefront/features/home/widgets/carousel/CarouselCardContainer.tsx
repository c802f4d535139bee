import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDrawn } from '@storefront/ui-kit/hooks/useIsDrawn';
import { usePages } from '@storefront/ui-kit/hooks/usePages';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { RemoteLottie } from '@storefront/ui-kit/media/RemoteLottie';
import { memo, useCallback, useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HOME_EVENTS } from '../../events';
import { useCtaHandler } from '../useCtaHandler';
import { BANNER_RATIO, bannerPicture } from './bannerPicture';
import type { CarouselCard } from './CarouselWidget';
import { ProgressBar } from './ProgressBar';

/** The banner in view and those beside it. */
const WINDOWS = 5;

const keyOf = ({ id }: CarouselCard, index: number) => `${id}${index}`;

type Props = {
  cards: readonly CarouselCard[];
  isWidgetViewable: boolean;
  isInSight: boolean;
  widgetId: string;
  aspectRatio?: number;
};

export function CarouselCardContainer({ cards, isWidgetViewable, isInSight, widgetId, aspectRatio }: Props) {
  const ratio = aspectRatio || BANNER_RATIO;
  const openCta = useCtaHandler();
  const window = useWindowDimensions();
  // As wide as the window until it is laid out, so that the first picture is asked for at once.
  const [width, setWidth] = useState(window.width);
  const isDrawn = useIsDrawn();
  const [loaded, setLoaded] = useState<ReadonlySet<string>>(new Set());
  const { list, page, goTo, paging } = usePages<CarouselCard>({ count: cards.length, width });

  // Memoised, so that the banners aren't drawn again with each step of the progress bar.
  const drawBanner = useCallback(
    ({ item }: { item: CarouselCard }) => (
      <Card
        card={item}
        width={width}
        ratio={ratio}
        onPress={() => {
          Analytics.clickEvent({ category: HOME_EVENTS.CAROUSEL, label: item.id, context: widgetId });
          openCta(item.data.cta);
        }}
        onLoaded={() => setLoaded(others => new Set(others).add(item.data.link))}
      />
    ),
    [width, ratio, widgetId, openCta],
  );
  const layoutOf = useCallback(
    (_: unknown, index: number) => ({ length: width, offset: index * width, index }),
    [width],
  );

  return (
    <View
      style={{ aspectRatio: 1 / ratio }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <FlatList
          ref={list}
          {...paging}
          data={cards}
          keyExtractor={keyOf}
          renderItem={drawBanner}
          getItemLayout={layoutOf}
          initialNumToRender={1}
          windowSize={isDrawn ? WINDOWS : 1}
          horizontal
          pagingEnabled
          decelerationRate="fast"
          bounces={false}
          overScrollMode="never"
          showsHorizontalScrollIndicator={false}
        />
      )}
      {cards.length > 1 && (
        <ProgressBar
          index={page}
          totalCards={cards.length}
          imageLoadStatuses={cards.map(({ data }) => loaded.has(data.link))}
          isWidgetViewable={isWidgetViewable}
          isInSight={isInSight}
          nextSlide={() => goTo(page + 1)}
        />
      )}
    </View>
  );
}

type CardProps = {
  card: CarouselCard;
  width: number;
  ratio: number;
  onPress: () => void;
  onLoaded: () => void;
};

const Card = memo(
  function Card({ card, width, ratio, onPress, onLoaded }: CardProps) {
    const { link, cta } = card.data;
    const { value } = useTheme();
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={cta?.text || 'Banner'}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {link.endsWith('.json') ? (
          <RemoteLottie id={link} aspectRatio={ratio} />
        ) : (
          <CdnImage
            {...bannerPicture(link, width, ratio)}
            showLoader
            onLoadEnd={onLoaded}
            style={{ backgroundColor: value['color-basic-5'] }}
          />
        )}
      </Pressable>
    );
  },
  // The functions among the props do the same for the same card, so they needn't be compared.
  (one, other) => one.card === other.card && one.width === other.width && one.ratio === other.ratio,
);

const styles = StyleSheet.create({ pressed: { opacity: 0.85 } });
