import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { useTheme } from '@storefront/design/theme/useTheme';
import { type ComponentProps, memo, useEffect, useMemo, useRef, useState } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CdnImage } from './CdnImage';
import { drawnCopyOf, rememberDrawn } from './drawnPictures';
import { getTileUrl } from './getTileUrl';
import { IMAGE_PLACEHOLDER } from './mediaConstants';
import { isMediaIdADataOrTempFile, isMediaIdAUrl, isUrlVideo } from './mediaIds';
import { VideoPreview, type VideoPreviewProps } from './VideoPreview';

type ImageTileProps = Omit<ComponentProps<typeof CdnImage>, 'id' | 'style' | 'children'> & {
  /** A media id, an address, or a file on this phone. */
  mediaId?: string | null;
  /** Its size is also requested from the media host. */
  style?: StyleProp<ViewStyle>;
  crop?: string;
  onPress?: () => void;
};

type Props = ImageTileProps & Omit<VideoPreviewProps, keyof ImageTileProps>;

/** Draws media that may be a picture or a video. */
export const StoreMedia = memo(function StoreMedia(props: Props) {
  const size = { width: props.width, height: props.height };
  const style = StyleSheet.flatten([size, props.style]) as ViewStyle;
  // There is no `window` on a server, which can't draw players.
  const isVideo = isUrlVideo(props.mediaId) && typeof window !== 'undefined';
  return isVideo ? <VideoPreview {...props} style={style} /> : <ImageTile {...props} style={style} />;
});

/** Keeps the spinner from flickering when events follow each other quickly. */
const SPINNER_STAYS_MS = 500;

function ImageTile({
  mediaId,
  style,
  crop,
  onPress,
  onLoadStart,
  onLoad,
  onLoadEnd,
  ...rest
}: Omit<ImageTileProps, 'style'> & { style: ViewStyle }) {
  const { value: theme } = useTheme();
  const [isLoading, setIsLoading] = useState(false);
  const [settledUrl, setSettledUrl] = useState<string>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const isFile = isMediaIdADataOrTempFile(mediaId);
  const { width, height } = style as { width?: number | string; height?: number | string };
  const url = useMemo(
    () =>
      mediaId && (isFile || isMediaIdAUrl(mediaId))
        ? mediaId
        : getTileUrl(mediaId ?? IMAGE_PLACEHOLDER, { width, height, crop, qualityAuto: true }),
    [mediaId, isFile, width, height, crop],
  );
  // A smaller copy that a card has already shown appears at once, until the larger one has loaded.
  const copy = useMemo(() => drawnCopyOf(url), [url]);

  const picture = {
    ...rest,
    // The tile around the picture has the size and the spinner.
    width: undefined,
    height: undefined,
    showLoader: false,
    style: StyleSheet.absoluteFill,
    onLoadStart: () => {
      clearTimeout(timer.current);
      setIsLoading(true);
      onLoadStart?.();
    },
    onLoad: (event: Parameters<NonNullable<typeof onLoad>>[0]) => {
      rememberDrawn(url);
      onLoad?.(event);
    },
    onLoadEnd: () => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        setIsLoading(false);
        // If the larger picture fails, the copy stays.
        if (copy && !drawnCopyOf(url)) setSettledUrl(url);
        onLoadEnd?.();
      }, SPINNER_STAYS_MS);
    },
  };

  // A plain view without a handler, so that the press reaches the pressable around the tile.
  const Tile = onPress ? Pressable : View;
  return (
    <Tile
      {...(onPress && {
        accessibilityRole: 'button',
        accessibilityLabel: rest.accessibilityLabel,
        onPress,
      })}
      style={[styles.tile, { backgroundColor: theme['color-basic-5'] }, style]}
    >
      {copy && settledUrl !== url && (
        <CdnImage id={copy} resizeMode={rest.resizeMode} style={StyleSheet.absoluteFill} />
      )}
      {isFile ? <Image {...picture} source={{ uri: url }} /> : <CdnImage {...picture} id={url} />}
      {isLoading && !copy && (
        <View style={styles.spinner} pointerEvents="none">
          <ActivityIndicator size="small" color="color-tertiary" />
        </View>
      )}
    </Tile>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden' },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
