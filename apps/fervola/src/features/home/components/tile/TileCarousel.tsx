import { SmartListViewStates } from '@fervola/components/SmartListViewStates';
import { SnapCarousel } from '@fervola/components/SnapCarousel';
import { MediaCard } from '@fervola/design/media/MediaCard';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { useImagePreloader } from '@fervola/design/media/useImagePreloader';
import { type PriorityPrefetch, withPriorityPrefetch } from '@fervola/design/media/withPriorityPrefetch';
import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { MEDIA_TYPE } from '@fervola/shell/enumerations';
import { extractMediaImageUrl } from '@fervola/shell/utilities/extractMediaImageUrl';
import { memo, useEffect, useState } from 'react';
import {
  type GestureResponderEvent,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {
  logTileScrollImpression,
  type RestaurantInfo,
  type RestaurantTileProps,
  type TileMedia,
} from '../../logic/restaurantTile';

type TileDots = { height: number; bottom: number; dot: ViewStyle; activeDot: ViewStyle };

type Props = PriorityPrefetch &
  Pick<
    RestaurantTileProps,
    | 'isHorizontal'
    | 'viewState'
    | 'sourceScreen'
    | 'collectionHeaderData'
    | 'collectionEntrySource'
    | 'rxAutoScrollEnabled'
  > & {
    media: readonly TileMedia[];
    /** Stands for the pictures of a restaurant that has none. */
    placeholder: ImageSourcePropType;
    info: RestaurantInfo;
    width: number;
    height: number;
    /** The style of the pager, which may be higher than the pictures. */
    dots: TileDots;
    onPress: () => void;
  };

const SETTLE = 100;
const INTERVAL = 2500;

/** A restaurant's pictures, which turn by themselves while the tile has the diner's attention. */
export const TileCarousel = memo(
  withPriorityPrefetch(function TileCarousel(props: Props) {
    const { media, placeholder, info, width, height, dots, isHorizontal, viewState, rxAutoScrollEnabled } =
      props;
    const { sourceScreen, collectionHeaderData, collectionEntrySource, onPress, addImageToPriorityQueue } =
      props;
    const [currentIndex, setCurrentIndex] = useState(0);
    const [isPlaying, setIsPlaying] = useState(false);
    const preload = useImagePreloader(media as never, addImageToPriorityQueue);

    // biome-ignore lint/correctness/useExhaustiveDependencies: the setting counts as the tile comes into focus.
    useEffect(() => {
      if (viewState !== SmartListViewStates.PRIMARY_FOCUS) return;
      const timer = setTimeout(() => setIsPlaying(Boolean(rxAutoScrollEnabled)), SETTLE);
      return () => {
        clearTimeout(timer);
        setIsPlaying(false);
      };
    }, [viewState]);

    /** A touch on the right half shows the next picture. */
    function touch({ nativeEvent }: GestureResponderEvent) {
      if (nativeEvent.locationX <= WINDOW_WIDTH / 2 || media.length < 2) return;
      preload(1);
      logTileScrollImpression(sourceScreen, 1, info, collectionHeaderData, collectionEntrySource);
    }

    const picture = (file: TileMedia | undefined, index: number, isInFront = true) => (
      <Pressable
        testID={`image-container-${index}`}
        accessibilityRole="button"
        accessibilityLabel={info.name ?? 'Restaurant'}
        onPressIn={touch}
        onPress={onPress}
      >
        {file ? (
          <TileMediaCard
            file={file}
            isPlaying={isInFront && viewState === SmartListViewStates.PRIMARY_FOCUS}
            width={width}
            height={height}
          />
        ) : (
          <StaticImage imageSrc={placeholder} imageStyle={{ width, height }} />
        )}
      </Pressable>
    );

    if (isHorizontal || media.length < 2) {
      return <View testID="restuarantTileFlatList">{picture(media[0], 0)}</View>;
    }
    return (
      <View style={{ height: dots.height }}>
        <SnapCarousel
          data={media}
          keyOf={({ url }) => String(url)}
          itemWidth={width}
          isEndless
          autoplayInterval={isPlaying ? INTERVAL : undefined}
          onMoveTo={setCurrentIndex}
          renderSlide={(item, isInFront) => (
            <View testID={`listItem-${media.indexOf(item)}`}>
              {picture(item, media.indexOf(item), isInFront)}
            </View>
          )}
        />
        <View pointerEvents="none" style={[styles.dots, { bottom: dots.bottom }]}>
          {media.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place.
            <View key={index} style={index === currentIndex ? dots.activeDot : dots.dot} />
          ))}
        </View>
      </View>
    );
  }),
);

type FileProps = { file: TileMedia; isPlaying: boolean; width: number; height: number };

/** A phone plays only a few videos at a time: until it is a video's turn, its still picture shows. */
function TileMediaCard({ file, isPlaying, ...size }: FileProps) {
  const still = extractMediaImageUrl(file);
  return isPlaying || !still ? (
    <MediaCard
      {...size}
      type={file.type}
      mediaUrl={file.url}
      placeholderUrl={file.placeholder?.url}
      isPaused={!isPlaying}
    />
  ) : (
    <MediaCard {...size} type={MEDIA_TYPE.IMAGE} mediaUrl={still} />
  );
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
  },
});
