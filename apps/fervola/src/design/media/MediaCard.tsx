import { WINDOW_WIDTH } from '@fervola/shell/constants';
import { MEDIA_TYPE } from '@fervola/shell/enumerations';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from '../theme/colors';
import { formatCloudinaryUrl } from './formatCloudinaryUrl';
import { ImageWithLoader } from './ImageWithLoader';
import { Shimmer } from './Shimmer';
import { VideoCard } from './VideoCard';

type Props = {
  /** A path or an address of the media host. */
  mediaUrl?: string | null;
  /** "VIDEO" plays; anything else is a picture. */
  type?: string | null;
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle & ViewStyle>;
  /** What a video shows before its first frame. */
  placeholderUrl?: string | null;
  isPaused?: boolean;
  /** Draws the media on black. */
  isMastHead?: boolean;
};

/** A picture or a video of the server. */
export function MediaCard({
  mediaUrl,
  type,
  width = WINDOW_WIDTH,
  height = WINDOW_WIDTH / 1.37 + 20,
  style,
  placeholderUrl,
  isPaused = false,
  isMastHead = false,
}: Props) {
  const look = [style, isMastHead && styles.onBlack];

  if (type === MEDIA_TYPE.VIDEO) {
    return (
      <VideoCard
        uri={formatCloudinaryUrl(mediaUrl, width, height, true)}
        thumbnail={formatCloudinaryUrl(placeholderUrl, width)}
        isPaused={isPaused}
        style={[{ height }, look]}
      />
    );
  }
  if (!mediaUrl) return <Shimmer width={width} height={height} customShimmerStyle={style} />;
  return (
    <ImageWithLoader
      imageUrl={formatCloudinaryUrl(mediaUrl, width)}
      width={width}
      height={height}
      customStyles={look}
    />
  );
}

const styles = StyleSheet.create({ onBlack: { backgroundColor: COLORS.custom.black } });
