import { useState } from 'react';
import { Animated } from 'react-native';

/** One animated value, kept for the component's life. */
export const useAnimatedValue = (initial: number) => useState(() => new Animated.Value(initial))[0];
