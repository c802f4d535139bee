import { AppRoutes } from '@fervola/shell/AppRoutes';
import { logNRCustomFervolaEvent, startPerfMonitor, stopPerfMonitor } from '@fervola/shell/analytics/logging';
import { CUSTOM_NR_EVENTS, iOS_CACHE, PERFORMANCE_CONSTANT } from '@fervola/shell/constants';
import { Picture } from '@platform/Picture';
import { useState } from 'react';
import {
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import images from '../icons';
import { DEFAULT_HEIGHT, fittedSize, type Size } from './fittedSize';
import { Shimmer } from './Shimmer';
import { StaticImage } from './StaticImage';

type Props = {
  /** A picture of the media host, requested at the size at which it is drawn. */
  imageUrl?: string | null;
  /** Without a width, or without a height, that side follows from the picture. */
  width?: number;
  height?: number;
  customStyles?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  onPress?: () => void;
  /** The label of the press, for screen readers. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** A shimmer holds the place while the picture loads; null counts as true. */
  showLoader?: boolean | null;
  /** The style of the shimmer, and of the placeholder after it. */
  shimmerStyle?: StyleProp<ViewStyle>;
  /** The route that shows the picture. */
  screen?: string;
  isPaybillCta?: boolean;
  /** Called instead of showing the app's own placeholder. */
  onError?: () => void;
  testID?: string;
};

export function ImageWithLoader({
  imageUrl,
  width = 0,
  height = DEFAULT_HEIGHT,
  customStyles,
  resizeMode,
  onPress,
  accessibilityLabel,
  containerStyle,
  showLoader = false,
  shimmerStyle,
  screen,
  isPaybillCta = false,
  onError,
  testID = 'image_with_loader',
}: Props) {
  const [isLoading, setIsLoading] = useState(showLoader !== false);
  const [hasFailed, setHasFailed] = useState(false);
  const [natural, setNatural] = useState<Size>();
  if (!imageUrl) return null;

  const size = fittedSize({ width, height }, natural);
  const trace = `${CUSTOM_NR_EVENTS.IMAGE_LOAD}_${imageUrl}`;

  const content = (
    <>
      <Picture
        testID={testID}
        source={{ uri: imageUrl, cache: iOS_CACHE }}
        resizeMode={resizeMode}
        style={[size, customStyles]}
        onLoadStart={() => startPerfMonitor(trace, PERFORMANCE_CONSTANT.CUSTOM_LOAD)}
        onLoad={event => {
          setNatural(event.nativeEvent.source);
          setHasFailed(false);
        }}
        onError={() => {
          logNRCustomFervolaEvent(CUSTOM_NR_EVENTS.IMAGE_LOAD_FAILED, imageUrl);
          if (onError) onError();
          else setHasFailed(true);
        }}
        onLoadEnd={() => {
          setIsLoading(false);
          stopPerfMonitor(trace, PERFORMANCE_CONSTANT.CUSTOM_LOAD);
        }}
      />
      {isLoading && (
        <View style={[styles.over, shimmerStyle]}>
          <Shimmer
            height={isPaybillCta ? 75 : size.height}
            width={size.width}
            customShimmerStyle={
              screen === AppRoutes.BookedDealScreens.BookedDealDetail
                ? shimmerStyle
                : isPaybillCta && styles.payBillShimmer
            }
          />
        </View>
      )}
      {hasFailed && (
        <View style={[styles.over, shimmerStyle]}>
          <StaticImage imageSrc={images.placeholder} imageStyle={[customStyles, { width, height }]} />
        </View>
      )}
    </>
  );

  return onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      activeOpacity={1}
      onPress={onPress}
      style={containerStyle}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View style={containerStyle}>{content}</View>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute' },
  payBillShimmer: { marginTop: 10, borderRadius: 20 },
});
