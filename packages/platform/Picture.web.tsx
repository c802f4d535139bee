import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import { type ImageProps, type ImageURISource, StyleSheet, View, type ViewStyle } from 'react-native';

const FITS: Partial<Record<string, CSSProperties['objectFit']>> = {
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
};

type Event = Parameters<NonNullable<ImageProps['onLoad']>>[0];

/**
 * Replaces the library's component for browsers, which loads and paints each picture twice, and measures it.
 */
export function Picture({
  source,
  resizeMode = 'cover',
  alt,
  accessibilityLabel = alt,
  style,
  onLoadStart,
  onLoad,
  onLoadEnd,
  onError,
  ...view
}: ImageProps) {
  const { uri = '' } = (source ?? {}) as ImageURISource;
  const image = useRef<HTMLImageElement>(null);
  const begin = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    // A cached picture may have loaded already; then `onLoadStart` would come after `onLoadEnd`, and a
    // spinner would never stop.
    if (uri && !image.current?.complete) begin();
  }, [uri]);

  return (
    <View {...view} style={[styles.frame, style as ViewStyle]}>
      <img
        ref={image}
        src={uri || undefined}
        alt={accessibilityLabel ?? ''}
        draggable={false}
        decoding="async"
        style={{ ...PICTURE, objectFit: FITS[resizeMode] ?? 'cover' }}
        onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height, style } }) => {
          style.visibility = '';
          onLoad?.({ nativeEvent: { source: { uri, width, height } } } as Event);
          onLoadEnd?.();
        }}
        onError={({ currentTarget }) => {
          // Hides the browser's icon for a broken picture.
          currentTarget.style.visibility = 'hidden';
          onError?.({ nativeEvent: { error: `Failed to load ${uri}` } } as never);
          onLoadEnd?.();
        }}
      />
    </View>
  );
}

const PICTURE = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
