import { NATIVE_DRIVER } from '@platform/nativeDriver';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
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

/** One picture as large as its place allows, to be pinched and moved. */
export function ImageDetail({ source, resizeMode = 'contain', imageBackgroundColor, imageStyle }: Props) {
  const [place, onLayout] = useLayout();
  const ratio = usePictureRatio(source);
  const [isLoading, setIsLoading] = useState(true);
  const opacity = useAnimatedValue(0);
  const { pinch, pan, transform } = useZoom(place);
  const height = Math.min(place.height, place.width * ratio);

  const show = () => {
    setIsLoading(false);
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
                onLoadStart={() => setIsLoading(true)}
                onLoad={show}
                onError={() => setIsLoading(false)}
              />
            )}
          </View>
        </GestureDetector>
      </GestureDetector>
      {isLoading && (
        <View style={styles.loader} pointerEvents="none">
          <ActivityIndicator size="large" />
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
