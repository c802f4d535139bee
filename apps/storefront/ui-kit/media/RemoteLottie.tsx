import { LottieView } from '@platform/LottieView';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { startPerfMarker, stopPerfMarker } from '@storefront/shell/performance';
import { type ComponentProps, memo, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useIsomorphicEffect } from '../hooks/useIsomorphicEffect';
import { getLottiData, getLottieUrl, type Lottie } from './lottieData';

type Props = {
  /** The name of a static file on the media host, or an address. */
  id?: string;
  /** By default as wide as the window. */
  width?: number;
  /** Height by width. */
  aspectRatio?: number;
  containerStyles?: StyleProp<ViewStyle>;
  loop?: boolean;
  showLoader?: boolean;
  /** Not called for an interrupted run. */
  onAnimationFinish?: () => void;
};

type Source = ComponentProps<typeof LottieView>['source'];

/** Plays an animation from the media host. The host app measures the time until it shows. */
export const RemoteLottie = memo(function RemoteLottie({
  id,
  width,
  aspectRatio = 0.93,
  containerStyles,
  loop,
  showLoader = false,
  onAnimationFinish,
}: Props) {
  const window = useWindowDimensions();
  const shownWidth = width ?? window.width;
  const size = { width: shownWidth, height: aspectRatio * shownWidth };
  const [animation, setAnimation] = useState<Lottie | ''>('');

  const marker = `lottie-${id}`;

  useIsomorphicEffect(() => {
    if (!id) return;
    startPerfMarker(marker);
    let isCurrent = true;
    getLottiData(getLottieUrl(id)).then(data => {
      if (isCurrent) setAnimation(data);
    });
    return () => {
      isCurrent = false;
    };
  }, [id, marker]);

  return (
    <View style={[size, styles.container, containerStyles]} testID="lottie-container">
      {animation ? (
        <LottieView
          source={animation as unknown as Source}
          autoPlay
          loop={loop}
          resizeMode="cover"
          style={size}
          onLayout={() => stopPerfMarker(marker)}
          onAnimationFinish={isCancelled => {
            if (!isCancelled) onAnimationFinish?.();
          }}
        />
      ) : (
        showLoader && <ActivityIndicator style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // Not `flex: 1`, which starts with a height of 0: in a carousel on a phone it would stay at that.
  container: {
    flexGrow: 1,
    flexShrink: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
