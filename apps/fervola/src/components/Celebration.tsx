import { CONFETTI } from '@foundation/animations/confetti';
import { LottieView } from '@platform/LottieView';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { onEnd?: () => void; style?: StyleProp<ViewStyle> };

/** Confetti that flies once over its parent, and takes no touch. */
export const Celebration = ({ onEnd, style }: Props) => (
  <View pointerEvents="none" style={[styles.over, style]}>
    <LottieView
      testID="celebration"
      source={CONFETTI as never}
      autoPlay
      loop={false}
      resizeMode="cover"
      onAnimationFinish={onEnd}
      style={styles.animation}
    />
  </View>
);

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 5, alignItems: 'center', overflow: 'hidden' },
  animation: { width: '100%', height: '100%' },
});
