import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';

/** Where a ticket would be torn: a dashed line between two notches. */
export const Separator = ({ isSideSegmentVisible = true }: { isSideSegmentVisible?: boolean }) => (
  <View style={[styles.separator, !isSideSegmentVisible && styles.centred]}>
    {isSideSegmentVisible && <View style={[styles.notch, styles.left]} />}
    <View style={styles.strip}>
      <View style={styles.dashes} />
    </View>
    {isSideSegmentVisible && <View style={[styles.notch, styles.right]} />}
  </View>
);

const { light, custom } = COLORS;
const HEIGHT = 26;
const RADIUS = HEIGHT / 2;

const styles = StyleSheet.create({
  separator: {
    width: '100%',
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  centred: { justifyContent: 'center' },
  notch: {
    width: RADIUS,
    height: HEIGHT,
    borderWidth: 1,
    borderColor: custom.grey5,
    backgroundColor: light.background_Primary,
  },
  left: { borderLeftWidth: 0, borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
  right: { borderRightWidth: 0, borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  strip: { width: '84%', height: 1, overflow: 'hidden' },
  dashes: { height: 2, borderWidth: 1, borderStyle: 'dashed', borderColor: light.border_Secondary },
});
