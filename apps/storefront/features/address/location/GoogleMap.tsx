import { MapView, Marker, PROVIDER_DEFAULT, PROVIDER_GOOGLE, type Region } from '@platform/MapView';
import { useOnMount } from '@platform/useOnMount';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { LocationPermissionModal } from './LocationPermissionModal';
import { type OnError, useLocate } from './useLocate';

export type MapProvider = 'google' | 'default';

type Props = {
  /** A reference to the map, to move it from outside. */
  ref?: Ref<MapView>;
  /** The map's first position, and that of the point marker. */
  lat: number;
  lng: number;
  latitudeDelta?: number;
  longitudeDelta?: number;
  style?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
  loadingEnabled?: boolean;
  mapMarker?: boolean;
  markerDraggable?: boolean;
  /** A marker that stays in the middle while the map moves under it. */
  calloutMarker?: boolean;
  calloutMarkerId?: string;
  showsMyLocationButton?: boolean;
  /** Shows a button that moves the map to the phone's position. */
  showsUserLocation?: boolean;
  /** Called each time that the map comes to rest. */
  getMarkerCoordinates?: (region: Region) => void;
  onMount?: () => void;
  onLocateMePress?: () => void;
  onError?: OnError;
  provider?: MapProvider;
};

const SPAN = 0.002;
const MIDDLE = { x: 0.5, y: 0.5 };

export function GoogleMap({
  ref,
  lat,
  lng,
  latitudeDelta = SPAN,
  longitudeDelta = SPAN,
  style,
  scrollEnabled,
  loadingEnabled,
  mapMarker,
  markerDraggable,
  calloutMarker,
  calloutMarkerId,
  showsMyLocationButton,
  showsUserLocation,
  getMarkerCoordinates,
  onMount,
  onLocateMePress,
  onError,
  provider = 'google',
}: Props) {
  const { value } = useTheme();
  const map = useRef<MapView>(null);
  const [phone, setPhone] = useState<{ latitude: number; longitude: number }>();
  useImperativeHandle(ref, () => map.current as MapView);
  useOnMount(() => onMount?.());

  const { locate, modal } = useLocate({
    onLocateMePress,
    canLocate: Boolean(showsUserLocation),
    onFound({ latitude, longitude }) {
      setPhone({ latitude, longitude });
      map.current?.animateToRegion({ latitude, longitude, latitudeDelta, longitudeDelta });
    },
    onError,
  });

  return (
    <View style={[styles.fill, style]}>
      <MapView
        ref={map}
        testID="map"
        // Only iOS has its own maps.
        provider={provider === 'google' || !isPlatform('ios') ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
        // A step that a link opens directly has no place yet, and shows the whole world.
        initialRegion={
          Number.isFinite(lat) && Number.isFinite(lng)
            ? { latitude: lat, longitude: lng, latitudeDelta, longitudeDelta }
            : undefined
        }
        scrollEnabled={scrollEnabled}
        loadingEnabled={loadingEnabled}
        loadingIndicatorColor={value['color-primary']}
        showsIndoors={false}
        showsIndoorLevelPicker={false}
        toolbarEnabled={false}
        onRegionChangeComplete={getMarkerCoordinates}
        style={StyleSheet.absoluteFill}
      >
        {phone && (
          <Marker coordinate={phone} anchor={MIDDLE}>
            <CdnImage id="doriv/current_location_indicator" width={84} height={84} testID="orange-dot" />
          </Marker>
        )}
        {mapMarker && (
          <Marker coordinate={{ latitude: lat, longitude: lng }} draggable={markerDraggable}>
            <CdnImage id="doriv/map_marker" width={24} height={36} />
          </Marker>
        )}
      </MapView>
      {calloutMarker && <CalloutMarker imgId={calloutMarkerId} />}
      {showsMyLocationButton && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Show where I am"
          testID="location-handler"
          onPress={locate}
          style={styles.locate}
        >
          <CdnImage id="doriv/current_location_getter" width={60} height={60} />
        </Pressable>
      )}
      <LocationPermissionModal {...modal} />
    </View>
  );
}

const WIDEST_CALLOUT = 227;

function CalloutMarker({ imgId = 'doriv/map_pickup_marker' }: { imgId?: string }) {
  const width = Math.min(WIDEST_CALLOUT, 0.64 * useWindowDimensions().width);
  return (
    <View style={styles.callout} pointerEvents="none">
      <CdnImage id={imgId} width={width} height={0.28 * width} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  callout: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  locate: { position: 'absolute', right: 0, bottom: SpacingValue['space-x-large'] },
});
