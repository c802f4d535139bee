import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
import { useLayout } from '@storefront/design/layout/useLayout';
import { useState } from 'react';
import { Animated, type ImageProps, type ImageResizeMode, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { SafeAreaView } from 'react-native-safe-area-context';
import { usePictureRatio } from './usePictureRatio';
import { useZoom } from './useZoom';

type Props = {
  source: string;
  resizeMode?: ImageResizeMode;
  imageBackgroundColor?: string;
  imageStyle?: ImageProps['style'];
};

const FADE_MS = 100;

/** One picture as large as possible, which can be pinched and moved. */
export function ImageDetail({ source, resizeMode = 'contain', imageBackgroundColor, imageStyle }: Props) {
  const [place, onLayout] = useLayout();
  const ratio = usePictureRatio(source);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const opacity = useAnimatedValue(0);
  const { pinch, pan, transform } = useZoom(place);
  const height = Math.min(place.height, place.width * ratio);

  const show = () => {
    setState('shown');
    Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: NATIVE_DRIVER }).start();
  };

  return (
    <SafeAreaView
      edges={['bottom', 'left', 'right']}
      style={[styles.container, { backgroundColor: imageBackgroundColor }]}
    >
      <GestureDetector gesture={pinch}>
        <GestureDetector gesture={pan}>
          <View style={styles.place} onLayout={onLayout} collapsable={false}>
            {ratio > 0 && place.measured && (
              <Animated.Image
                source={{ uri: source }}
                resizeMode={resizeMode}
                resizeMethod="scale"
                style={[{ width: place.width, height, opacity, transform }, imageStyle]}
                onLoadStart={() => setState('loading')}
                onLoad={show}
                onError={() => setState('failed')}
              />
            )}
          </View>
        </GestureDetector>
      </GestureDetector>
      {state !== 'shown' && (
        <View style={styles.loader} pointerEvents="none">
          {state === 'loading' ? (
            <ActivityIndicator size="large" />
          ) : (
            <SvgIcon icon="Gallery" width={48} height={48} color="color-basic-30" />
          )}
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
