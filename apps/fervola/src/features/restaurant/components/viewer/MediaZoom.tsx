import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { ownTouches } from '@platform/ownTouches';
import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  PanResponder,
  type PanResponderGestureState,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { createImagePan, type PanBox } from '../../logic/imagePan';

type Handlers = {
  /** Gets the part of a drag that the pager is to follow. */
  horizontalOuterRangeOffset?: (offset: number) => void;
  /** Called when the fingers let go, with their speed in pixels per millisecond. */
  responderOnRelease?: (vx: number) => void;
};

type Props = Partial<PanBox> & Handlers & { style?: StyleProp<ViewStyle>; children?: ReactNode };

const SETTLE = 100;
/** A finger that presses a video's button moves a little, too. */
const LEAST_DRAG = 8;

/** Moves and enlarges its content with the fingers. */
export function MediaZoom({
  cropWidth = 100,
  cropHeight = 100,
  imageWidth = 100,
  imageHeight = 100,
  pinchToZoom = true,
  enableDoubleClickZoom = true,
  minScale = 0.6,
  maxScale = 10,
  style,
  children,
  ...handlers
}: Props) {
  const box = {
    cropWidth,
    cropHeight,
    imageWidth,
    imageHeight,
    pinchToZoom,
    enableDoubleClickZoom,
    minScale,
    maxScale,
  };
  const [x] = useState(() => new Animated.Value(0));
  const [y] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(1));
  const { panHandlers } = useImagePanResponder({ ...box, ...handlers }, x, y, scale);

  return (
    <View
      testID="mediaZoom"
      style={[styles.crop, ownTouches, style, { width: cropWidth, height: cropHeight }]}
      {...panHandlers}
    >
      <Animated.View
        renderToHardwareTextureAndroid
        style={{ transform: [{ scale }, { translateX: x }, { translateY: y }] }}
      >
        <View style={{ width: imageWidth, height: imageHeight }}>{children}</View>
      </Animated.View>
    </View>
  );
}

const touchesOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.touches?.length ? nativeEvent.touches : nativeEvent.changedTouches;

function useImagePanResponder(
  properties: PanBox & Handlers,
  x: Animated.Value,
  y: Animated.Value,
  scale: Animated.Value,
) {
  const latest = useRef(properties);
  latest.current = properties;

  const [responder] = useState(() => {
    const pan = createImagePan();
    const values = { x, y, scale };
    const names = ['scale', 'x', 'y'] as const;
    const show = () => {
      for (const name of names) values[name].setValue(pan.transform[name]);
    };
    const settle = () => {
      const timings = names.map(name =>
        Animated.timing(values[name], {
          toValue: pan.transform[name],
          duration: SETTLE,
          useNativeDriver: NATIVE_DRIVER,
        }),
      );
      Animated.parallel(timings).start();
    };
    function release(vx: number) {
      if (!pan.end(latest.current)) return;
      latest.current.responderOnRelease?.(vx);
      settle();
    }

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > LEAST_DRAG,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant(event) {
        if (pan.start({ touches: touchesOf(event) }, latest.current, Date.now())) settle();
      },
      onPanResponderMove(event, { dx, dy }: PanResponderGestureState) {
        const outer = pan.move({ touches: touchesOf(event), dx, dy }, latest.current);
        if (outer !== undefined) latest.current.horizontalOuterRangeOffset?.(outer);
        show();
      },
      onPanResponderRelease: (_, { vx }) => release(vx),
      // A call or a dialog has interrupted the touch.
      onPanResponderTerminate: () => release(0),
    });
  });
  return responder;
}

const styles = StyleSheet.create({
  crop: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
