import type { ReactNode } from 'react';
import { type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from './Picture';

type Props = Omit<ImageProps, 'style' | 'children'> & {
  style?: StyleProp<ViewStyle>;
  imageStyle?: ImageProps['style'];
  children?: ReactNode;
};

/** A view with a picture behind its content. */
export const ImageBackground = ({ style, imageStyle, children, testID, onLayout, ...picture }: Props) => (
  <View {...{ style, testID, onLayout }}>
    {/* An inner view without padding, as a phone computes percentages without the padding of the parent. */}
    <View style={StyleSheet.absoluteFill}>
      <Picture {...picture} style={[styles.picture, imageStyle]} />
    </View>
    {children}
  </View>
);

// Overrides a size in the source, which would limit the picture.
const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
