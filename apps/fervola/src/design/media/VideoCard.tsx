import { SCREEN_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import type { VIDEO_MODE } from '@fervola/shell/enumerations';
import { VideoPlayer as Video } from '@platform/VideoPlayer';
import { useState } from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import images from '../icons';
import { formatCloudinaryUrl } from './formatCloudinaryUrl';
import { VideoPlayer } from './VideoPlayer';

type VideoMode = (typeof VIDEO_MODE)[keyof typeof VIDEO_MODE];

type Props = {
  uri?: string;
  isPaused?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shown until the first frame is there. */
  thumbnail?: string;
  /** Shows the phone's own controls. */
  controls?: boolean;
  /** A press on the video plays and pauses it; `isPaused` only says whether it starts paused. */
  showPauseIcon?: boolean;
  /** Uses the app's own player, which fills its parent. */
  showControls?: boolean;
  resizeMode?: VideoMode;
  posterResizeMode?: VideoMode;
  onLoadStart?: () => void;
  onLoad?: () => void;
  onReadyForDisplay?: () => void;
  onError?: () => void;
};

/** A muted video that plays over and over. */
export function VideoCard({
  uri,
  isPaused = false,
  style,
  thumbnail = '',
  showPauseIcon = false,
  showControls = false,
  resizeMode = 'cover',
  ...rest
}: Props) {
  const [isHeld, setIsHeld] = useState(isPaused);

  if (showControls) {
    return (
      <VideoPlayer
        testID="video_player_controls"
        source={{ uri: formatCloudinaryUrl(uri, SCREEN_WIDTH, undefined, true) }}
        poster={thumbnail}
        repeat
        muted
        tapAnywhereToPause
      />
    );
  }

  return (
    <View style={[styles.card, style]}>
      <Video
        testID="video_player"
        uri={uri}
        poster={thumbnail}
        repeat
        muted
        letsSleep
        paused={showPauseIcon ? isHeld : isPaused}
        resizeMode={resizeMode}
        style={StyleSheet.absoluteFill}
        {...rest}
      />
      {showPauseIcon && (
        <Pressable
          testID="pause_play_overlay"
          accessibilityRole="button"
          accessibilityLabel={isHeld ? 'Play' : 'Pause'}
          onPress={() => setIsHeld(!isHeld)}
          style={styles.overlay}
        >
          <Image
            testID="pause_play_icon"
            source={isHeld ? images.play_icon : images.pause_icon}
            style={styles.icon}
          />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', height: (0.7 * WINDOW_WIDTH) / 0.66, overflow: 'hidden' },
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 50, height: 50 },
});
