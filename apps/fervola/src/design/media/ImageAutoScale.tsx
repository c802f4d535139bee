import { Picture } from '@platform/Picture';
import { useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { fittedSize, type Size } from './fittedSize';

type Props = {
  source: { uri?: string };
  width?: number;
  height?: number;
  style?: StyleProp<ImageStyle>;
};

/** A picture in its own proportions: as wide or as high as asked, otherwise at its own size. */
export function ImageAutoScale({ source, width = 0, height = 0, style }: Props) {
  const [natural, setNatural] = useState<Size>();
  if (!source.uri) return null;

  const size = width || height ? fittedSize({ width, height }, natural) : natural;
  return (
    <Picture source={source} onLoad={event => setNatural(event.nativeEvent.source)} style={[size, style]} />
  );
}
