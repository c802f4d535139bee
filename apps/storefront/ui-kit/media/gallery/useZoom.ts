import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { useMemo, useState } from 'react';
import { Animated } from 'react-native';
import { usePanGesture, usePinchGesture } from 'react-native-gesture-handler';

type OnUpdate = NonNullable<Parameters<typeof usePanGesture>[0]>['onUpdate'];
type AnimatedEvent = Extract<OnUpdate, { _argMapping: unknown }>;

/** Binds animated values to a gesture. On a phone this runs natively, without JavaScript. */
const follow = (handlerData: Record<string, Animated.Value>) =>
  Animated.event([{ nativeEvent: { handlerData } }], {
    useNativeDriver: NATIVE_DRIVER,
  }) as unknown as AnimatedEvent;

const springTo = (toValue: number, ...values: Animated.Value[]) =>
  Animated.parallel(
    values.map(value => Animated.spring(value, { toValue, useNativeDriver: NATIVE_DRIVER })),
  ).start();

/**
 * Lets two fingers enlarge a picture and move it in a box of this size; released, it returns to its place.
 */
export function useZoom({ width, height }: { width: number; height: number }) {
  const [{ scale, focalX, focalY, panX, panY, followPinch, followPan }] = useState(() => {
    const values = {
      scale: new Animated.Value(1),
      focalX: new Animated.Value(0),
      focalY: new Animated.Value(0),
      panX: new Animated.Value(0),
      panY: new Animated.Value(0),
    };
    return {
      ...values,
      followPinch: follow({ scale: values.scale }),
      followPan: follow({ translationX: values.panX, translationY: values.panY }),
    };
  });

  const pinch = usePinchGesture({
    useAnimated: true,
    onActivate: focal => {
      focalX.setValue(focal.focalX);
      focalY.setValue(focal.focalY);
    },
    onUpdate: followPinch,
    onDeactivate: () => springTo(1, scale),
  });
  const pan = usePanGesture({
    useAnimated: true,
    simultaneousWith: pinch,
    onUpdate: followPan,
    onDeactivate: () => springTo(0, panX, panY),
  });

  const transform = useMemo(() => {
    // Keeps the point between the fingers in place while the picture grows.
    const growth = Animated.subtract(scale, 1);
    return [
      { translateX: Animated.multiply(Animated.subtract(width / 2, focalX), growth) },
      { translateY: Animated.multiply(Animated.subtract(height / 2, focalY), growth) },
      { translateX: panX },
      { translateY: panY },
      { scale },
    ];
  }, [width, height, scale, focalX, focalY, panX, panY]);

  return { pinch, pan, transform };
}
