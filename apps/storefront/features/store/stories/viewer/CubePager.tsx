import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Animated, Dimensions, PanResponder, StyleSheet, View } from 'react-native';

export type CubePagerHandle = { scrollTo: (page: number, animated?: boolean) => void };

type Props = {
  ref?: Ref<CubePagerHandle>;
  /** Called with the page on which a drag ended, even if it hasn't changed. */
  callBackAfterSwipe?: (page: number) => void;
  /** Called when a finger starts to turn the cube, and when it rests again. */
  onTurning?: (isTurning: boolean) => void;
  /** The pages. */
  children: ReactNode;
};

/** The upper share of the page in which a sideways drag turns the cube; below it belongs to the page. */
const REACH = 0.55;
const CLAIM_DISTANCE = 20;
/** A longer drag turns the page. */
const TURN_DISTANCE = 50;
const SETTLE_MS = 500;
const SPRING = { friction: 5, tension: 0.6, useNativeDriver: false };

/** Pages on the sides of a cube that turns with a sideways drag. */
export function CubePager({ ref, callBackAfterSwipe, onTurning, children }: Props) {
  const [{ width, height }] = useState(() => Dimensions.get('window'));
  const pages = Children.toArray(children);
  const x = useAnimatedValue(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const turnTo = (page: number) => Animated.spring(x, { ...SPRING, toValue: -width * page }).start();
  useImperativeHandle(ref, () => ({
    scrollTo(page, animated = true) {
      clearTimeout(settling.current);
      onTurning?.(false);
      if (animated) turnTo(page);
      else x.setValue(-width * page);
    },
  }));
  useEffect(
    () => () => {
      clearTimeout(settling.current);
      x.stopAnimation();
    },
    [x],
  );

  const take = useEffectEvent(() => {
    clearTimeout(settling.current);
    onTurning?.(true);
  });
  const rest = useEffectEvent((page: number) => {
    callBackAfterSwipe?.(page);
    onTurning?.(false);
  });
  const settle = useEffectEvent((from: number, dx: number) => {
    const bias = Math.abs(dx) > TURN_DISTANCE ? (Math.sign(dx) * width) / 2 : 0;
    // Halfway between two pages the first one counts.
    const nearest = Math.ceil(-(from + dx + bias) / width - 0.5);
    const page = Math.min(Math.max(nearest, 0), pages.length - 1);
    turnTo(page);
    settling.current = setTimeout(() => rest(page), SETTLE_MS);
  });
  const [drag] = useState(() => {
    let from = 0;
    return PanResponder.create({
      // Captured before the pages get the touch, as their own touch areas would keep it.
      onMoveShouldSetPanResponderCapture: (_, { dx, moveY }) =>
        moveY <= REACH * height && Math.abs(dx) > CLAIM_DISTANCE,
      onPanResponderGrant() {
        x.stopAnimation(value => {
          from = value;
        });
        take();
      },
      onPanResponderMove: (_, { dx }) => x.setValue(from + dx),
      onPanResponderRelease: (_, { dx }) => settle(from, dx),
      onPanResponderTerminate: (_, { dx }) => settle(from, dx),
    });
  });

  return (
    <View style={styles.cube} {...drag.panHandlers}>
      {pages.map((page, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
          key={index}
          style={[styles.page, sideOf(x, -width * index, width)]}
        >
          {page}
        </Animated.View>
      ))}
    </View>
  );
}

/** The style of the page at `rest` for each position of the cube. */
function sideOf(x: Animated.Value, rest: number, width: number) {
  const between = <Value extends number | string>(points: number[], values: Value[]) =>
    x.interpolate({
      inputRange: points.map(point => rest + point),
      outputRange: values as number[],
      extrapolate: 'clamp',
    });
  const side = width + 1;
  const ends = [-width, 0, width];

  return {
    opacity: between([-width, 10 - width, 0, width - 250, width], [0, 0.6, 1, 0.6, 0]),
    transform: [
      { perspective: width },
      { translateX: between(ends, [-side / 1.4, 0, side / 1.4]) },
      { rotateY: between(ends, ['-60deg', '0deg', '60deg']) },
      {
        translateX: between(
          [-width, 0.1 - width, 0, width - 0.1, width],
          [-side, -side / 2.2, 0, side / 2.2, side],
        ),
      },
    ],
  };
}

const styles = StyleSheet.create({
  cube: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000' },
  page: StyleSheet.absoluteFill,
});
