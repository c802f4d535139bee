import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsInFront } from './useIsInFront';

export type VideoHandle = {
  seek: (seconds: number) => void;
  /** Opens the phone's own full-screen player. */
  presentFullScreen: () => void;
};

export type VideoPlayerProps = {
  ref?: Ref<VideoHandle>;
  /** Without an address nothing plays. */
  uri?: string;
  /** Shown until the first frame is there. */
  poster?: string;
  resizeMode?: 'contain' | 'cover';
  /** By default that of the video. */
  posterResizeMode?: 'contain' | 'cover';
  muted?: boolean;
  paused?: boolean;
  repeat?: boolean;
  /** Shows the system's controls; for full-screen videos. */
  controls?: boolean;
  /** Lets the phone dim its screen while the video plays. */
  letsSleep?: boolean;
  /** How many seconds to buffer, where the phone's default is too much. */
  loadAhead?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoadStart?: () => void;
  /** Called when the video can play. */
  onLoad?: () => void;
  /** Called when the first frame shows. */
  onReadyForDisplay?: () => void;
  /** Called several times a second, with both values in seconds. */
  onProgress?: (position: number, duration: number) => void;
  /** Called at the end, and after each round of a repeating video. */
  onEnd?: () => void;
  onError?: () => void;
};

/** A video player. Its sound plays even on a silenced phone, but only while its screen is in front. */
export function VideoPlayer({
  ref,
  uri = '',
  poster,
  resizeMode = 'contain',
  posterResizeMode = resizeMode,
  muted = false,
  paused = false,
  repeat = false,
  controls = false,
  letsSleep = false,
  loadAhead,
  style,
  testID,
  onLoadStart,
  onLoad,
  onReadyForDisplay,
  onProgress,
  onEnd,
  onError,
}: VideoPlayerProps) {
  const isInFront = useIsInFront();
  const reportsProgress = Boolean(onProgress);
  const view = useRef<VideoView>(null);
  const [shown, setShown] = useState<string | null>(null);
  const begin = useEffectEvent(() => onLoadStart?.());
  const player = useVideoPlayer(uri || null, created => {
    created.allowsExternalPlayback = false;
    if (loadAhead) created.bufferOptions = { preferredForwardBufferDuration: loadAhead };
  });

  useEffect(() => {
    if (uri) begin();
  }, [uri]);
  useEffect(() => {
    player.loop = repeat;
    player.muted = muted;
    player.keepScreenOnWhilePlaying = !letsSleep;
    player.timeUpdateEventInterval = reportsProgress ? 0.25 : 0;
  }, [player, repeat, muted, letsSleep, reportsProgress]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  // The video pauses while another screen covers it. The phone itself pauses every video while another
  // activity is in front, such as a share sheet, a permission or a payment page; afterwards it must be
  // started again. A video with controls isn't, as the shopper may have paused it.
  useEffect(() => {
    if (!isInFront) player.pause();
    if (!isInFront || paused || controls) return;
    player.play();
    const subscription = AppState.addEventListener('change', state => state === 'active' && player.play());
    return () => subscription.remove();
  }, [player, paused, controls, isInFront]);

  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime, player.duration));
  useEventListener(player, 'sourceLoad', () => onLoad?.());
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });

  useImperativeHandle(ref, () => ({
    seek: seconds => {
      player.currentTime = seconds;
    },
    presentFullScreen: () => void view.current?.enterFullscreen(),
  }));

  return (
    <View style={[styles.frame, style]} testID={testID}>
      <VideoView
        ref={view}
        player={player}
        nativeControls={controls}
        fullscreenOptions={NO_SECOND_PLAYER}
        contentFit={resizeMode}
        // The other surface type ignores rounded corners.
        surfaceType="textureView"
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => {
          setShown(uri);
          onReadyForDisplay?.();
        }}
      />
      {poster && shown !== uri && (
        <Image source={{ uri: poster }} resizeMode={posterResizeMode} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

/** Videos with controls are already full-screen. */
const NO_SECOND_PLAYER = { enable: false };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
