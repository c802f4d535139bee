import Player from 'lottie-react-native';
import type { ComponentProps } from 'react';

export type LottieViewProps = Pick<
  ComponentProps<typeof Player>,
  | 'source'
  | 'autoPlay'
  | 'loop'
  | 'duration'
  | 'resizeMode'
  | 'style'
  | 'onLayout'
  | 'onAnimationFinish'
  | 'onAnimationFailure'
  | 'testID'
>;

/** Plays a Lottie animation, given as an object or an address. */
export const LottieView = (props: LottieViewProps) => <Player {...props} />;
