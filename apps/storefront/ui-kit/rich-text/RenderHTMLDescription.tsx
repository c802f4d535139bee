import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { RenderHTMLCommon } from './RenderHTMLCommon';

type Props = { description?: string; customBodyStyle?: StyleProp<TextStyle> };

/** A seller's longer text, with a title above. */
export const RenderHTMLDescription = ({ description, customBodyStyle }: Props) =>
  description ? (
    <View style={styles.box}>
      <RenderHTMLCommon html={description} bodyStyle={customBodyStyle} />
    </View>
  ) : null;

const styles = StyleSheet.create({ box: { marginTop: 16 } });
