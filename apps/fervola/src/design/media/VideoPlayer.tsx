import { VideoPlayer as Video, type VideoHandle } from '@platform/VideoPlayer';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import images from '../icons';
import { COLORS } from '../theme/colors';
import { StaticImage } from './StaticImage';

type Props = {
  source: { uri: string };
  poster?: string;
  repeat?: boolean;
  muted?: boolean;
  /** A press anywhere pauses the video, instead of only one on the sign in the middle. */
  tapAnywhereToPause?: boolean;
  testID?: string;
};

/** Fills its parent; a press plays and pauses, and the line at the bottom shows and sets the place. */
export function VideoPlayer({ source, tapAnywhereToPause = false, testID, ...rest }: Props) {
  const video = useRef<VideoHandle>(null);
  const [isPaused, setIsPaused] = useState(false);
  const [time, setTime] = useState({ position: 0, duration: 0 });
  const [lineWidth, setLineWidth] = useState(0);
  const done = time.duration ? time.position / time.duration : 0;

  const seek = ({ nativeEvent }: GestureResponderEvent) => {
    const share = Math.min(1, Math.max(0, nativeEvent.locationX / lineWidth));
    const position = share * time.duration;
    video.current?.seek(position);
    // A paused video reports no progress.
    setTime({ ...time, position });
  };

  return (
    <View style={styles.player} testID={testID}>
      <Video
        ref={video}
        uri={source.uri}
        paused={isPaused}
        onProgress={(position, duration) => setTime({ position, duration })}
        style={StyleSheet.absoluteFill}
        {...rest}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isPaused ? 'Play' : 'Pause'}
        onPress={() => setIsPaused(!isPaused)}
        style={tapAnywhereToPause ? [StyleSheet.absoluteFill, styles.centred] : styles.centred}
      >
        <StaticImage
          imageSrc={isPaused ? images.play_icon : images.pause_icon}
          imageStyle={[styles.sign, !isPaused && styles.hidden]}
        />
      </Pressable>
      <View
        accessibilityLabel="Position"
        onLayout={({ nativeEvent }) => setLineWidth(nativeEvent.layout.width)}
        onStartShouldSetResponder={() => time.duration > 0}
        onResponderTerminationRequest={() => false}
        onResponderGrant={seek}
        onResponderMove={seek}
        style={styles.line}
      >
        <View style={styles.track}>
          <View style={[styles.done, { width: `${100 * done}%` }]} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  player: {
    width: '100%',
    height: '100%',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: COLORS.custom.black,
  },
  centred: { alignItems: 'center', justifyContent: 'center' },
  sign: { width: 50, height: 50 },
  hidden: { opacity: 0 },
  line: { position: 'absolute', bottom: 0, left: 16, right: 16, height: 44, justifyContent: 'center' },
  track: {
    height: 3,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: COLORS.dark.border_Secondary,
  },
  done: { height: 3, backgroundColor: COLORS.light.background_Primary },
});
