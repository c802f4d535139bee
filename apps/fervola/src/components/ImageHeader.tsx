import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { ImageAutoScale } from '@fervola/design/media/ImageAutoScale';
import { Text } from '@fervola/design/text/Text';
import { SCREEN_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { title?: string | null; imageId?: string | null; containerStyle?: StyleProp<ViewStyle> };

/** The top of a page: its title, or a banner. */
export const ImageHeader = ({ title, imageId, containerStyle }: Props) => (
  <View style={containerStyle}>
    {title ? (
      <Text variant="header_H3_Black" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    ) : (
      <ImageAutoScale source={{ uri: formatCloudinaryUrl(imageId, WINDOW_WIDTH) }} width={SCREEN_WIDTH} />
    )}
  </View>
);

const styles = StyleSheet.create({ title: { marginTop: 106, marginLeft: 28, marginRight: 120 } });
