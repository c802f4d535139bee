import { restartAnimationFromSameIndex } from '@fervola/shell/utilities/restartAnimationFromSameIndex';
import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { COLORS } from '../theme/colors';

const STORY_DURATION = 5000;

type Props = {
  storyBars: number;
  activeIndex: number;
  /** Each new number restarts the active story's time. */
  turn: number;
  isPaused: boolean;
  /** The active story's time is over. */
  onAnimationComplete: () => void;
};

/** One bar for each story; the active one fills. */
export function StoryProgressBars({ storyBars, activeIndex, turn, isPaused, onAnimationComplete }: Props) {
  return (
    <View style={styles.row} pointerEvents="none">
      {Array.from({ length: storyBars }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place
        <View key={`progressItem-${index}`} style={[styles.bar, index < activeIndex && styles.passed]}>
          {index === activeIndex && (
            <Filling key={turn} isPaused={isPaused} onAnimationComplete={onAnimationComplete} />
          )}
        </View>
      ))}
    </View>
  );
}

function Filling({ isPaused, onAnimationComplete }: Pick<Props, 'isPaused' | 'onAnimationComplete'>) {
  const [progress] = useState(() => new Animated.Value(0));
  const complete = useEffectEvent(onAnimationComplete);

  useEffect(() => {
    if (isPaused) return;
    const filling = Animated.timing(progress, {
      toValue: 2,
      duration: STORY_DURATION,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    restartAnimationFromSameIndex(progress, filling, () => complete());
    return () => filling.stop();
  }, [progress, isPaused]);

  return <Animated.View style={[styles.filling, { transform: [{ scaleX: progress }] }]} />;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    bottom: 10,
    left: 16,
    right: 16,
    zIndex: 1,
    flexDirection: 'row',
    paddingVertical: 18,
  },
  bar: {
    flex: 1,
    height: 3,
    marginHorizontal: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.dark.border_Secondary,
  },
  passed: { backgroundColor: COLORS.light.background_Primary },
  // The box begins half outside the bar: scaled to twice its width, its right half fills the bar.
  filling: { left: '-50%', width: '100%', height: 3, backgroundColor: COLORS.light.background_Primary },
});
