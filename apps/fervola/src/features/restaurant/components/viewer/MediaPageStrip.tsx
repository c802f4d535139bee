import { VideoCard } from '@fervola/design/media/VideoCard';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { APPBAR_TOP, MAX_ZOOM_SCALE, WINDOW_HEIGHT } from '@fervola/shell/constants';
import { IMAGE_VIEWER_STATUS, MEDIA_TYPE } from '@fervola/shell/enumerations';
import { STRING_LABELS } from '@fervola/shell/stringLabels';
import { Picture } from '@platform/Picture';
import type { ComponentProps, ReactNode } from 'react';
import { ActivityIndicator, Animated, type ImageProps, StyleSheet, View } from 'react-native';
import { MediaZoom } from './MediaZoom';

export type ViewerItem = { url: string; mediaType: string };
export type ImageSizeProps = {
  width: number;
  height: number;
  status: (typeof IMAGE_VIEWER_STATUS)[keyof typeof IMAGE_VIEWER_STATUS];
};

type Props = {
  imageUrls: readonly ViewerItem[];
  imageSizes: readonly ImageSizeProps[];
  currentIndex: number;
  widthScreen: number;
  heightScreen: number;
  positionX: Animated.Value;
  backgroundWhite: boolean;
  renderImage?: (props: ImageProps) => ReactNode;
} & Pick<ComponentProps<typeof MediaZoom>, 'responderOnRelease' | 'horizontalOuterRangeOffset'>;

const { LOADING, SUCCESS } = IMAGE_VIEWER_STATUS;

/** Fits the page into the window, but never enlarges it. */
function fitInto(page: { width: number; height: number }, { width, height }: ImageSizeProps) {
  const share = Math.min(1, page.width / (width || 1), page.height / (height || 1));
  return { width: width * share, height: height * share };
}

/** All pages in one row, which the pager moves. Only the current page and its neighbours are drawn. */
export function MediaPageStrip({
  imageUrls,
  imageSizes,
  currentIndex,
  widthScreen: width,
  heightScreen: height,
  positionX,
  backgroundWhite,
  renderImage = props => <Picture {...props} />,
  ...handlers
}: Props) {
  const page = { width, height };
  const surface = { ...handlers, cropWidth: width, cropHeight: height, maxScale: MAX_ZOOM_SCALE };

  function renderPage({ url, mediaType }: ViewerItem, size: ImageSizeProps, index: number) {
    if (size.status === LOADING) {
      return (
        <MediaZoom {...surface} imageWidth={width} imageHeight={height}>
          <View style={styles.centred}>
            <ActivityIndicator color={COLORS.light.primary} />
          </View>
        </MediaZoom>
      );
    }
    if (size.status !== SUCCESS) {
      return (
        <MediaZoom
          {...surface}
          imageWidth={width}
          imageHeight={height}
          pinchToZoom={false}
          enableDoubleClickZoom={false}
        >
          <View style={styles.centred}>
            <Text variant="body_B2_Reg" color={backgroundWhite ? COLORS.custom.black : COLORS.custom.white}>
              {STRING_LABELS.IMAGE_LOAD_ERROR}
            </Text>
          </View>
        </MediaZoom>
      );
    }
    if (mediaType === MEDIA_TYPE.VIDEO) {
      return (
        <MediaZoom
          {...surface}
          imageWidth={width}
          // What sticks out of the page can't be reached: the line with the video's position.
          imageHeight={Math.min(height, WINDOW_HEIGHT - 5 * APPBAR_TOP)}
          pinchToZoom={false}
          enableDoubleClickZoom={false}
        >
          {/* A player outside the view would go on playing. */}
          {index === currentIndex && <VideoCard uri={url} showControls />}
        </MediaZoom>
      );
    }
    const fitted = fitInto(page, size);
    return (
      <MediaZoom {...surface} imageWidth={fitted.width} imageHeight={fitted.height}>
        {renderImage({ source: { uri: url }, style: fitted })}
      </MediaZoom>
    );
  }

  return (
    <Animated.View
      style={[
        styles.strip,
        { width: width * imageUrls.length, transform: [{ translateX: positionX }] },
        { backgroundColor: backgroundWhite ? COLORS.custom.white : COLORS.custom.black },
      ]}
    >
      {imageUrls.map((item, index) => {
        const size = imageSizes[index];
        const isNear = Math.abs(index - currentIndex) <= 1;
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
          <View key={index} style={page}>
            {isNear && size && width > 0 && renderPage(item, size, index)}
          </View>
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { flex: 1, flexDirection: 'row', alignItems: 'center', zIndex: 9 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
