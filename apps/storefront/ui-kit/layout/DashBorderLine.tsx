import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

export const DASH_BORDER_LINE_TEST_ID = 'dash-border-line';

type Props = Omit<ViewProps, 'children'> & {
  borderColor?: ViewStyle['borderColor'];
  type?: ViewStyle['borderStyle'];
};

/** Android can't draw dashes on a single edge, so the line is the upper edge of a clipped box. */
export function DashBorderLine({ borderColor, type = 'dashed', style, ...rest }: Props) {
  return (
    <View {...rest} testID={DASH_BORDER_LINE_TEST_ID} style={[styles.line, style]}>
      <View style={[styles.box, { borderColor, borderStyle: type }]} />
    </View>
  );
}

// Android draws no dashes on a single edge, so the line is the upper edge of a box that is cut off.
const styles = StyleSheet.create({
  line: { height: 1, overflow: 'hidden', marginTop: SpacingValue['space-x-large'] },
  box: { height: 2, borderWidth: 1 },
});
