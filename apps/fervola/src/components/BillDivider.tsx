import { COLORS } from '@fervola/design/theme/colors';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { customStyle?: StyleProp<ViewStyle>; dividerCustomStyle?: StyleProp<ViewStyle> };

/** One dashed line between the groups of a bill. */
export const BillDivider = ({ customStyle, dividerCustomStyle = styles.dashes }: Props) => (
  <View style={[styles.strip, customStyle]}>
    <View style={[styles.line, dividerCustomStyle]} />
  </View>
);

const styles = StyleSheet.create({
  // Android draws dashes only around a whole box, so the strip clips all but the box's upper edge.
  strip: { height: 1, overflow: 'hidden' },
  line: { borderWidth: 1, borderColor: COLORS.light.border_Secondary },
  dashes: { height: 2, borderStyle: 'dashed', borderRadius: 1 },
});
