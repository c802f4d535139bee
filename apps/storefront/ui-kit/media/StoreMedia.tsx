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
  /** Stored media, an address, or a file of this phone. */
  mediaId?: string | null;
  /** Its size is also what the media host is asked for. */
  style?: StyleProp<ViewStyle>;
  crop?: string;
  onPress?: () => void;
};

type Props = ImageTileProps & Omit<VideoPreviewProps, keyof ImageTileProps>;

/** The one tile for media that may be a picture or a video. */
export const StoreMedia = memo(function StoreMedia(props: Props) {
  const size = { width: props.width, height: props.height };
  const style = StyleSheet.flatten([size, props.style]) as ViewStyle;
  // A server draws no players.
  const isVideo = isUrlVideo(props.mediaId) && typeof window !== 'undefined';
  return isVideo ? <VideoPreview {...props} style={style} /> : <ImageTile {...props} style={style} />;
});

/** Quick events in a row must not make the spinner flicker. */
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
  // What a card has shown is there at once where it is drawn larger.
  const copy = useMemo(() => drawnCopyOf(url), [url]);

  const picture = {
    ...rest,
    // The tile has the size and the spinner.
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
        // Without a network the copy is all there is.
        if (copy && !drawnCopyOf(url)) setSettledUrl(url);
        onLoadEnd?.();
      }, SPINNER_STAYS_MS);
    },
  };

  // Without a handler the press goes to the pressable around the tile.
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
