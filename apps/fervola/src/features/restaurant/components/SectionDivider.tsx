import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';

/** Ends a part of the restaurant's page. */
export const SectionDivider = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  line: { height: 1, marginTop: 30, backgroundColor: COLORS.light.divider },
});
