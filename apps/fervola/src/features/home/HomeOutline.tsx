import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';
import { HomeFooterLoader } from './components/feed/HomeFooterLoader';

/** The outline of the home. Its lower part stays in place when the header appears. */
export const HomeOutline = () => (
  <View style={styles.page}>
    <HomeFooterLoader homeBaseLoading homeListingLoading={false} endDataFetch={false} />
  </View>
);

/** The height of the location header and the search bar. */
const TOP = 136;

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: TOP, backgroundColor: COLORS.light.background_Primary },
});
