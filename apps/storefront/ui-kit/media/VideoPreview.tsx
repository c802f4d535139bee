import { afterInteractions } from '@platform/afterInteractions';
import { platformOS } from '@platform/platformOS';
import { takeSound } from '@platform/takeSound';
import type { VideoHandle } from '@platform/VideoPlayer';
import { useTheme } from '@storefront/design/theme/useTheme';
import { memo, useEffect, useMemo, useRef, useState } from 'react';
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { InView } from '../viewport/InView';
import { MAX_VIDEO_LAYOUT_SIZE, PREVIEW_CONTROL_SIZE, TEST_ID } from './mediaConstants';
import { VideoControl } from './VideoControl';
import { VideoFullScreen } from './VideoFullScreen';
import { VideoPreviewMain } from './VideoPreviewMain';
import { videoUrls } from './videoUrls';

export type VideoPreviewProps = {
  /** The video's media id or address. */
  mediaId?: string | null;
  style?: StyleProp<ViewStyle>;
  /** The width requested from the media host; by default that of the style. */
  width?: number | string;
  /** Plays whenever the tile is in sight. */
  autoPlayVideo?: boolean;
  /** Whether the tile is in sight, if the owner knows that. */
  isInViewport?: boolean;
  /**
   * Detects by itself whether it is in sight; the scroll view around it must be one of the kit's `IO…` views.
   */
  checkViewportVisibility?: boolean;
  /** A press plays and pauses the video inside the tile. */
  disableFullScreenPlay?: boolean;
  /** Only shows the still picture. */
  disableVideoPlay?: boolean;
  /** Hides the play sign, and ignores presses. */
  hidePlay?: boolean;
  playControlSize?: 'LARGE' | 'SMALL';
  onPress?: () => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  startPerfMarker?: () => void;
  stopPerfMarker?: () => void;
};

export const VideoPreview = memo(function VideoPreview({ mediaId, ...rest }: VideoPreviewProps) {
  return typeof mediaId === 'string' && mediaId ? <VideoTile mediaId={mediaId} {...rest} /> : null;
});

function VideoTile({
  mediaId,
  style,
  width = (StyleSheet.flatten(style)?.width as number | string | undefined) ?? 0,
  autoPlayVideo = false,
  isInViewport = true,
  checkViewportVisibility = false,
  disableFullScreenPlay = false,
  disableVideoPlay = false,
  hidePlay = false,
  playControlSize = Number(width) > 100 ? 'LARGE' : 'SMALL',
  onPress,
  onLoadStart,
  onLoadEnd,
  startPerfMarker,
  stopPerfMarker,
}: VideoPreviewProps & { mediaId: string }) {
  const { value: theme } = useTheme();
  const window = useWindowDimensions();
  const { videoUrl, thumbUrl } = useMemo(() => videoUrls(mediaId, width), [mediaId, width]);
  const player = useRef<VideoHandle>(null);
  /** Whether the video plays with sound. */
  const [isPlaying, setIsPlaying] = useState(false);
  const [isFullScreen, setIsFullScreen] = useState(false);
  /** Undefined until the tile has first been in sight. */
  const [wasSeen, setWasSeen] = useState<boolean>();

  const pause = () => setIsPlaying(false);
  const isShown = !disableVideoPlay && (checkViewportVisibility ? wasSeen === true : isInViewport);
  const playsItself = autoPlayVideo && !checkViewportVisibility && isShown && wasSeen !== false;

  useEffect(() => {
    if (playsItself) return afterInteractions(() => setIsPlaying(true));
  }, [playsItself]);

  useEffect(() => {
    if (isPlaying) return takeSound(() => setIsPlaying(false));
  }, [isPlaying]);

  const press = () => {
    onPress?.();
    if (disableVideoPlay) return;
    if (!disableFullScreenPlay && platformOS === 'ios' && player.current) {
      player.current.seek(0);
      player.current.presentFullScreen();
      setIsPlaying(true);
      return;
    }
    if (!disableFullScreenPlay && platformOS === 'android') setIsFullScreen(true);
    setIsPlaying(!isPlaying);
  };
  // Without a handler, the press reaches the pressable around the tile.
  const isPressable = !hidePlay && Boolean(onPress || !disableVideoPlay);
  const Area = isPressable ? Pressable : View;

  const startLoad = () => {
    onLoadStart?.();
    startPerfMarker?.();
  };
  const endLoad = () => {
    onLoadEnd?.();
    stopPerfMarker?.();
  };

  const ground = { backgroundColor: theme['color-basic-100'] };
  const side = Math.min(0.65 * window.width, MAX_VIDEO_LAYOUT_SIZE);
  const controlSide = PREVIEW_CONTROL_SIZE.CONTAINER[playControlSize];
  const iconSide = PREVIEW_CONTROL_SIZE.ICON[playControlSize];

  return (
    <InView
      style={[styles.tile, { width: side, height: side }, style, ground]}
      onChange={isInSight => {
        if (!isInSight) pause();
        setWasSeen(isInSight);
      }}
    >
      <Area
        {...(isPressable && { accessibilityRole: 'button', accessibilityLabel: 'Video', onPress: press })}
        style={StyleSheet.absoluteFill}
      >
        {isShown ? (
          <VideoPreviewMain
            videoUrl={videoUrl}
            thumbUrl={thumbUrl}
            videoStyle={StyleSheet.absoluteFill}
            muted={!isPlaying || isFullScreen}
            paused={!isPlaying}
            onVideoEnd={pause}
            onMediaLoadStart={startLoad}
            onMediaLoadEnd={endLoad}
            doPause={pause}
            videoRef={player}
          />
        ) : (
          <Image
            source={{ uri: thumbUrl }}
            resizeMode="contain"
            resizeMethod="resize"
            style={StyleSheet.absoluteFill}
            testID={TEST_ID.VIDEO_PREVIEW_THUMBNAIL}
            onLoadStart={startLoad}
            onLoadEnd={endLoad}
          />
        )}
      </Area>
      {!hidePlay && (
        <VideoControl
          onPress={isPressable ? press : undefined}
          paused={!isPlaying}
          playControlDimension={{
            container: { width: controlSide, height: controlSide },
            icon: { width: iconSide, height: iconSide },
          }}
        />
      )}
      {isFullScreen && !disableVideoPlay && (
        <VideoFullScreen
          uri={videoUrl}
          poster={thumbUrl}
          paused={!isPlaying}
          onLoad={() => setIsPlaying(true)}
          onEnd={pause}
          onClose={() => {
            setIsFullScreen(false);
            pause();
          }}
        />
      )}
    </InView>
  );
}

const styles = StyleSheet.create({ tile: { borderRadius: 16, overflow: 'hidden' } });
