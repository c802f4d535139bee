import { WINDOW_WIDTH } from '@fervola/shell/constants';
import type { VIDEO_MODE } from '@fervola/shell/enumerations';
import { useEventListener } from 'expo';
import { Image } from 'expo-image';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type VideoMode = (typeof VIDEO_MODE)[keyof typeof VIDEO_MODE];

type Props = {
  uri?: string;
  isPaused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shown until the first frame is there. */
  thumbnail?: string;
  controls?: boolean;
  resizeMode?: VideoMode;
  posterResizeMode?: VideoMode;
  onLoadStart?: () => void;
  onReadyForDisplay?: () => void;
  onError?: () => void;
};

/** A muted video that plays over and over. */
export function VideoCard({
  uri,
  isPaused = false,
  style,
  thumbnail,
  controls = false,
  resizeMode = 'cover',
  posterResizeMode = 'cover',
  onLoadStart,
  onReadyForDisplay,
  onError,
}: Props) {
  const [isReady, setIsReady] = useState(false);
  const player = useVideoPlayer(uri || null, created => {
    created.muted = true;
    created.loop = true;
    created.keepScreenOnWhilePlaying = false;
  });

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'loading') onLoadStart?.();
    if (status === 'error') onError?.();
  });
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [player, isPaused]);

  return (
    <View testID="video_player" style={[styles.video, style]}>
      <VideoView
        player={player}
        nativeControls={controls}
        contentFit={resizeMode}
        style={styles.frame}
        onFirstFrameRender={() => {
          setIsReady(true);
          onReadyForDisplay?.();
        }}
      />
      {thumbnail && !isReady ? (
        <Image source={thumbnail} contentFit={posterResizeMode} style={StyleSheet.absoluteFill} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  video: { width: '100%', height: (0.7 * WINDOW_WIDTH) / 0.66 },
  frame: { width: '100%', height: '100%' },
});
