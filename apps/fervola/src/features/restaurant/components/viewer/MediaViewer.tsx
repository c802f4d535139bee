import { Text } from '@fervola/design/text/Text';
import { type AnalyticsEvent, EVENTS } from '@fervola/shell/analytics/events';
import { getPosition } from '@fervola/shell/analytics/getPosition';
import { logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { IMAGE_VIEWER_STATUS, MEDIA_TYPE, WIDGET_TYPE } from '@fervola/shell/enumerations';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useOnMount } from '@platform/useOnMount';
import { type ReactNode, useRef, useState } from 'react';
import { Animated, Image, type ImageProps, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { type ImageSizeProps, MediaPageStrip, type ViewerItem } from './MediaPageStrip';

type Props = {
  imageUrls?: readonly ViewerItem[];
  /** The page that shows. The owner keeps the number, and changes it on `onCurrentIndexUpdate`. */
  currentIndex?: number;
  renderImage?: (props: ImageProps) => ReactNode;
  /** The widget that the files belong to, for analytics. */
  type?: string;
  restaurantId?: string;
  showIndexIndicator?: boolean;
  backgroundWhite?: boolean;
  onCurrentIndexUpdate?: (index: number) => void;
};

const { LOADING, SUCCESS, FAIL } = IMAGE_VIEWER_STATUS;
const UNKNOWN: ImageSizeProps = { width: 0, height: 0, status: LOADING };
/** The speed of a fling, in pixels per millisecond. */
const FLING = 0.7;
const FAR = 80;
const TURN = 100;
const SNAP_BACK = 150;

const SWIPES: Record<string, readonly [screen: string, event: AnalyticsEvent]> = {
  [WIDGET_TYPE.MenuMedia]: [LOG_SCREEN_NAME.MENU_IMAGE_VIEWER, EVENTS.IMAGE_SWIPE_FOOD],
  [WIDGET_TYPE.GalleryMedia]: [LOG_SCREEN_NAME.GALLERY_IMAGE_VIEW, EVENTS.IMAGE_SWIPE],
};

/** The direction in which a released drag turns the page: a fling counts more than the distance. */
function turnAfter(vx: number, distance: number): -1 | 0 | 1 {
  if (vx > FLING) return -1;
  if (vx < -FLING) return 1;
  if (distance > FAR) return -1;
  return distance < -FAR ? 1 : 0;
}

/** Pictures and videos side by side, one page each. */
export function MediaViewer({
  imageUrls = [],
  currentIndex = 0,
  renderImage,
  type = '',
  restaurantId,
  showIndexIndicator = true,
  backgroundWhite = false,
  onCurrentIndexUpdate,
}: Props) {
  const last = imageUrls.length - 1;
  const index = Math.max(0, Math.min(currentIndex, last));
  const place = useRef(index);
  place.current = index;
  const [page, setPage] = useState({ width: 0, height: 0 });
  const [imageSizes, setImageSizes] = useState<readonly ImageSizeProps[]>(() => imageUrls.map(() => UNKNOWN));
  const asked = useRef(new Set<number>());
  const [positionX] = useState(() => new Animated.Value(0));
  /** How far the finger has pulled the strip from its resting place. */
  const pulled = useRef(0);

  function resolveSize(item: number) {
    const { url, mediaType } = imageUrls[item] ?? {};
    if (url === undefined || asked.current.has(item)) return;
    asked.current.add(item);
    const settle = (size: ImageSizeProps) =>
      setImageSizes(sizes => sizes.map((known, at) => (at === item ? size : known)));
    if (mediaType === MEDIA_TYPE.VIDEO) settle({ ...UNKNOWN, status: SUCCESS });
    else if (!url) settle({ ...UNKNOWN, status: FAIL });
    else {
      Image.getSize(
        url,
        (width, height) => settle({ width, height, status: SUCCESS }),
        () => settle({ ...UNKNOWN, status: FAIL }),
      );
    }
  }

  useOnMount(() => {
    if (last < 0) return;
    onCurrentIndexUpdate?.(index);
    resolveSize(index);
  });

  const restOf = (item: number) => -page.width * item;
  function slideTo(item: number, duration: number) {
    pulled.current = 0;
    Animated.timing(positionX, { toValue: restOf(item), duration, useNativeDriver: NATIVE_DRIVER }).start();
  }

  function release(vx = 0) {
    const turn = turnAfter(vx, pulled.current);
    const next = place.current + turn;
    if (!turn || next < 0 || next > last) {
      slideTo(place.current, SNAP_BACK);
      return;
    }
    // A second fling may come before the owner has answered.
    place.current = next;
    slideTo(next, TURN);
    resolveSize(next);
    onCurrentIndexUpdate?.(next);
    const [screen, event] = SWIPES[type] ?? [];
    if (turn > 0 && event) {
      logImpression(event, { screen, position: getPosition(next), context: restaurantId });
    }
  }

  function follow(offset = 0) {
    pulled.current = offset;
    positionX.setValue(restOf(place.current) + offset);
    if (offset) resolveSize(place.current + (offset < 0 ? 1 : -1));
  }

  function measure({ nativeEvent }: LayoutChangeEvent) {
    const { width, height } = nativeEvent.layout;
    if (width === page.width) return;
    setPage({ width, height });
    positionX.setValue(-width * place.current);
  }

  return (
    <View testID="media-viewer-container" onLayout={measure} style={styles.viewer}>
      <MediaPageStrip
        imageUrls={imageUrls}
        imageSizes={imageSizes}
        currentIndex={index}
        widthScreen={page.width}
        heightScreen={page.height}
        positionX={positionX}
        backgroundWhite={backgroundWhite}
        renderImage={renderImage}
        responderOnRelease={release}
        horizontalOuterRangeOffset={follow}
      />
      {showIndexIndicator && last >= 0 && (
        <View pointerEvents="none" style={styles.indicator}>
          <Text variant="body_B2_Reg" color="background_Primary">
            {`${index + 1}/${imageUrls.length}`}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden' },
  indicator: { zIndex: 9, alignItems: 'center', marginVertical: 10 },
});
