import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type VideoHandle = {
  seek: (seconds: number) => void;
  /** Hands the video to the phone's own full-screen player. */
  presentFullScreen: () => void;
};

export type VideoPlayerProps = {
  ref?: Ref<VideoHandle>;
  uri: string;
  /** Shown until the first frame is there. */
  poster?: string;
  resizeMode?: 'contain' | 'cover';
  muted?: boolean;
  paused?: boolean;
  repeat?: boolean;
  /** Shows the system's own buttons. */
  controls?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onLoadStart?: () => void;
  /** The video is known well enough to play. */
  onLoad?: () => void;
  /** The first frame shows. */
  onReadyForDisplay?: () => void;
  /** Also at the end of each round when the video repeats. */
  onEnd?: () => void;
  onError?: () => void;
};

/** Plays with sound even on a silenced phone, and on no other screen. */
export function VideoPlayer({
  ref,
  uri,
  poster,
  resizeMode = 'contain',
  muted = false,
  paused = false,
  repeat = false,
  controls = false,
  style,
  testID,
  onLoadStart,
  onLoad,
  onReadyForDisplay,
  onEnd,
  onError,
}: VideoPlayerProps) {
  const view = useRef<VideoView>(null);
  const [shown, setShown] = useState<string | null>(null);
  const begin = useEffectEvent((_uri: string) => onLoadStart?.());
  const player = useVideoPlayer(uri, created => {
    created.allowsExternalPlayback = false;
  });

  useEffect(() => begin(uri), [uri]);
  useEffect(() => {
    player.loop = repeat;
    player.muted = muted;
    if (paused) player.pause();
    else player.play();
  }, [player, repeat, muted, paused]);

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
        contentFit={resizeMode}
        style={StyleSheet.absoluteFill}
        onFirstFrameRender={() => {
          setShown(uri);
          onReadyForDisplay?.();
        }}
      />
      {poster && shown !== uri && (
        <Image source={{ uri: poster }} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
