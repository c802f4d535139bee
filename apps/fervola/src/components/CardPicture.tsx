import images from '@fervola/design/icons';
import { StaticImage } from '@fervola/design/media/StaticImage';
import { COLORS } from '@fervola/design/theme/colors';
import { Picture } from '@platform/Picture';
import { useState } from 'react';
import { type ImageResizeMode, StyleSheet } from 'react-native';

type Props = {
  /** Missing when the server names no picture. */
  url?: string;
  size: { width: number; height: number };
  resizeMode?: ImageResizeMode;
  testID?: string;
};

/** A card that is one picture. It keeps its size while the picture loads, and when none comes. */
export function CardPicture({ url, size, resizeMode, testID }: Props) {
  const [settled, setSettled] = useState<{ url?: string; hasFailed: boolean }>();
  const isSettled = settled?.url === url;
  if (!url || (isSettled && settled?.hasFailed)) {
    return <StaticImage imageSrc={images.placeholder_corner} imageStyle={[size, styles.card]} />;
  }
  return (
    <Picture
      testID={testID}
      source={{ uri: url }}
      resizeMode={resizeMode}
      onLoad={() => setSettled({ url, hasFailed: false })}
      onError={() => setSettled({ url, hasFailed: true })}
      style={[size, !isSettled && styles.card]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, backgroundColor: COLORS.custom.background_Tertiary },
});
