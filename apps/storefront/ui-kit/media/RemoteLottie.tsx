import { LottieView } from '@platform/LottieView';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { type ComponentProps, memo, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useIsomorphicEffect } from '../hooks/useIsomorphicEffect';
import { getLottiData, getLottieUrl, type Lottie } from './lottieData';

type Props = {
  /** A file name among the media host's fixed assets, or an address. */
  id?: string;
  /** Height by width; the animation is as wide as the window. */
  aspectRatio?: number;
  containerStyles?: StyleProp<ViewStyle>;
  loop?: boolean;
  showLoader?: boolean;
  /** Not called for a round that was cut short. */
  onAnimationFinish?: () => void;
  /** The animation is there and has its place. */
  onPlayerLayout?: () => void;
};

type Source = ComponentProps<typeof LottieView>['source'];

export const RemoteLottie = memo(function RemoteLottie({
  id,
  aspectRatio = 0.93,
  containerStyles,
  loop,
  showLoader = false,
  onAnimationFinish,
  onPlayerLayout,
}: Props) {
  const { width } = useWindowDimensions();
  const size = { width, height: aspectRatio * width };
  const [animation, setAnimation] = useState<Lottie | ''>('');

  useIsomorphicEffect(() => {
    if (!id) return;
    let isCurrent = true;
    getLottiData(getLottieUrl(id)).then(data => {
      if (isCurrent) setAnimation(data);
    });
    return () => {
      isCurrent = false;
    };
  }, [id]);

  return (
    <View style={[size, styles.container, containerStyles]} testID="lottie-container">
      {animation ? (
        <LottieView
          source={animation as unknown as Source}
          autoPlay
          loop={loop}
          resizeMode="cover"
          style={size}
          onLayout={onPlayerLayout}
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
  container: { flex: 1, overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
});
