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
    {/* A phone takes a share of a padded view without its padding; this one has none. */}
    <View style={StyleSheet.absoluteFill}>
      <Picture {...picture} style={[styles.picture, imageStyle]} />
    </View>
    {children}
  </View>
);

// A size in the source would otherwise hold the picture back.
const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
