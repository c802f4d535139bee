import {
  createContext,
  type PointerEvent,
  type ReactNode,
  type Ref,
  use,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { LatLng, MapMarkerProps, MapViewProps, Region } from 'react-native-maps';

export type { Region } from 'react-native-maps';
export const PROVIDER_GOOGLE = 'google';
export const PROVIDER_DEFAULT = undefined;

const TILES_URL = process.env.EXPO_PUBLIC_MAP_TILES_URL ?? 'https://places.doriv.example/tiles';
const TILE = 256;
const DEEPEST_ZOOM = 19;

/** A point on the flat map, whose sides have the length 1. */
type Point = { x: number; y: number };

const toPoint = ({ latitude, longitude }: LatLng): Point => {
  const angle = (latitude * Math.PI) / 180;
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.asinh(Math.tan(angle)) / (2 * Math.PI) };
};
const toCoordinate = ({ x, y }: Point): LatLng => ({
  latitude: (Math.atan(Math.sinh(Math.PI * (1 - 2 * y))) * 180) / Math.PI,
  longitude: (x - 0.5) * 360,
});

const PlaceContext = createContext((_coordinate: LatLng): ViewStyle => ({}));

type MapHandle = { animateToRegion: (region: Region) => void };

type Props = Pick<MapViewProps, 'initialRegion' | 'scrollEnabled' | 'onRegionChangeComplete' | 'testID'> & {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const WORLD: Region = { latitude: 0, longitude: 0, latitudeDelta: 90, longitudeDelta: 180 };

/** A map with the features of the phone's that the apps use: tiles that a finger or a mouse moves. */
export function MapView({
  ref,
  initialRegion = WORLD,
  scrollEnabled = true,
  onRegionChangeComplete,
  testID,
  style,
  children,
}: Props) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [region, setRegion] = useState(initialRegion);
  const drag = useRef<{ x: number; y: number; start: Point; reached?: Region }>(null);

  // The width of the whole world in pixels, at which the region just fits into the view.
  const top = toPoint({ ...region, latitude: region.latitude + region.latitudeDelta / 2 });
  const bottom = toPoint({ ...region, latitude: region.latitude - region.latitudeDelta / 2 });
  const world = Math.min((size.width * 360) / region.longitudeDelta, size.height / (bottom.y - top.y));
  const centre = toPoint(region);

  const moveTo = (next: Region) => {
    setRegion(next);
    onRegionChangeComplete?.(next, { isGesture: false });
  };
  // Jumps instead of flying, which would load all tiles on the way.
  useImperativeHandle(ref, () => ({ animateToRegion: moveTo }));

  const take = (event: PointerEvent) => {
    if (!scrollEnabled) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    drag.current = { x: event.clientX, y: event.clientY, start: centre };
  };
  const follow = ({ clientX, clientY }: PointerEvent) => {
    const held = drag.current;
    if (!held) return;
    const { x, y } = held.start;
    const middle = { x: x - (clientX - held.x) / world, y: y - (clientY - held.y) / world };
    held.reached = { ...region, ...toCoordinate(middle) };
    setRegion(held.reached);
  };
  const letGo = () => {
    const reached = drag.current?.reached;
    drag.current = null;
    if (reached) onRegionChangeComplete?.(reached, { isGesture: true });
  };

  return (
    <View
      testID={testID}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.frame, style]}
    >
      <div
        onPointerDown={take}
        onPointerMove={follow}
        onPointerUp={letGo}
        onPointerCancel={letGo}
        style={{
          position: 'absolute',
          inset: 0,
          touchAction: 'none',
          cursor: scrollEnabled ? 'grab' : 'auto',
        }}
      >
        {world > 0 && <Tiles {...{ centre, world, size }} />}
      </div>
      <PlaceContext
        value={coordinate => {
          const { x, y } = toPoint(coordinate);
          return {
            left: (x - centre.x) * world + size.width / 2,
            top: (y - centre.y) * world + size.height / 2,
          };
        }}
      >
        {world > 0 && children}
      </PlaceContext>
    </View>
  );
}

type TilesProps = { centre: Point; world: number; size: { width: number; height: number } };

function Tiles({ centre, world, size }: TilesProps) {
  const zoom = Math.max(0, Math.min(DEEPEST_ZOOM, Math.round(Math.log2(world / TILE))));
  const side = world / 2 ** zoom;
  const left = centre.x * world - size.width / 2;
  const top = centre.y * world - size.height / 2;
  const from = (start: number) => Math.floor(start / side);
  const count = (start: number, length: number) => from(start + length) - from(start) + 1;

  return Array.from({ length: count(top, size.height) }, (_, row) =>
    Array.from({ length: count(left, size.width) }, (_, column) => {
      const [x, y] = [from(left) + column, from(top) + row];
      return (
        <img
          key={`${zoom}/${x}/${y}`}
          src={`${TILES_URL}/${zoom}/${x}/${y}`}
          alt=""
          draggable={false}
          style={{
            position: 'absolute',
            left: x * side - left,
            top: y * side - top,
            // Half a pixel more, so that there is no gap between tiles at any scale.
            width: side + 0.5,
            height: side + 0.5,
          }}
        />
      );
    }),
  );
}

const MIDDLE_OF_FOOT = { x: 0.5, y: 1 };

/** Draws its children at a coordinate of the surrounding map. */
export function Marker({
  coordinate,
  anchor = MIDDLE_OF_FOOT,
  children,
}: Pick<MapMarkerProps, 'coordinate' | 'anchor' | 'children'>) {
  const place = use(PlaceContext)(coordinate);
  return (
    <View
      pointerEvents="none"
      style={[
        styles.marker,
        place,
        { transform: [{ translateX: `${-100 * anchor.x}%` }, { translateY: `${-100 * anchor.y}%` }] },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: '#efe7db' },
  marker: { position: 'absolute' },
});
