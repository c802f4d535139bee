import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { type ComponentType, type ReactNode, useState } from 'react';
import { type ImageProps, StyleSheet, View } from 'react-native';

export type RemoteImageProps = Omit<ImageProps, 'id' | 'source' | 'src' | 'width' | 'height' | 'children'> & {
  /** A media id or a full address. */
  id?: string | null;
  /** The view's size in points, which is also requested from the service. */
  width?: number;
  height?: number;
  resourceType?: string;
  format?: string;
  /** Shows a spinner until the picture has loaded. */
  showLoader?: boolean;
  startPerfMarker?: () => void;
  stopPerfMarker?: () => void;
  /** Transformation markers. */
  children?: ReactNode;
};

type Props = Omit<RemoteImageProps, 'id' | 'resourceType' | 'format' | 'children'> & {
  Component: ComponentType<ImageProps>;
  url: string | undefined;
  /** Uses a cached copy of any age. */
  forceCache: boolean;
};

/** Draws a picture by its address, and reports the progress of its load. */
export function RemoteImage({
  Component,
  url,
  forceCache,
  width,
  height,
  resizeMode = 'cover',
  showLoader = false,
  onLoadStart,
  onLoadEnd,
  startPerfMarker,
  stopPerfMarker,
  style,
  ...rest
}: Props) {
  const [isLoading, setIsLoading] = useState(false);
  useState(() => startPerfMarker?.());
  if (!url) return null;

  const picture = (
    <Component
      {...rest}
      source={{ uri: url, cache: forceCache ? 'force-cache' : 'default' }}
      resizeMode={resizeMode}
      style={[{ width, height }, style]}
      onLoadStart={() => {
        if (showLoader) setIsLoading(true);
        onLoadStart?.();
      }}
      onLoadEnd={() => {
        if (showLoader) setIsLoading(false);
        onLoadEnd?.();
        stopPerfMarker?.();
      }}
    />
  );
  if (!showLoader) return picture;

  return (
    <View>
      {picture}
      {isLoading && (
        <View style={styles.loader} pointerEvents="none">
          <ActivityIndicator />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
