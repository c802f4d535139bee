import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { AppState, Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsInFront } from './useIsInFront';

export type VideoHandle = {
  seek: (seconds: number) => void;
  /** Hands the video to the phone's own full-screen player. */
  presentFullScreen: () => void;
};

export type VideoPlayerProps = {
  ref?: Ref<VideoHandle>;
  /** Nothing plays without one. */
  uri?: string;
  /** Shown until the first frame is there. */
  poster?: string;
  resizeMode?: 'contain' | 'cover';
  /** The video's own when absent. */
  posterResizeMode?: 'contain' | 'cover';
  muted?: boolean;
  paused?: boolean;
  repeat?: boolean;
  /** Shows the system's own buttons; for videos that fill the screen. */
  controls?: boolean;
  /** Lets the phone dim its screen while the video plays. */
  letsSleep?: boolean;
  /** How many seconds to load ahead, where the phone's own measure is too much. */
  loadAhead?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoadStart?: () => void;
  /** The video is known well enough to play. */
  onLoad?: () => void;
  /** The first frame shows. */
  onReadyForDisplay?: () => void;
  /** Several times a second, in seconds. */
  onProgress?: (position: number, duration: number) => void;
  /** Also at the end of each round when the video repeats. */
  onEnd?: () => void;
  onError?: () => void;
};

/** Plays with sound even on a silenced phone, and on no other screen. */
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
    if (paused) player.pause();
    else player.play();
  }, [player, repeat, muted, paused, letsSleep, reportsProgress]);

  // It rests while another screen covers it. The phone itself pauses every video while another activity is in front: a
  // share sheet, a permission, a payment page. One with buttons waits for them, as the shopper may have paused it.
  const playsOn = !paused && !controls;
  useEffect(() => {
    if (!isInFront) player.pause();
    if (!isInFront || !playsOn) return;
    player.play();
    const subscription = AppState.addEventListener('change', state => state === 'active' && player.play());
    return () => subscription.remove();
  }, [player, playsOn, isInFront]);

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
        // The other kind ignores round corners.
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

/** What shows the buttons fills the screen already. */
const NO_SECOND_PLAYER = { enable: false };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
