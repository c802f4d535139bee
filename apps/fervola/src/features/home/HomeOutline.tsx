import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';
import { HomeFooterLoader } from './components/feed/HomeFooterLoader';

/** The home before there is anything of it; its lower part stays in place when the header comes. */
export const HomeOutline = () => (
  <View style={styles.page}>
    <HomeFooterLoader homeBaseLoading homeListingLoading={false} endDataFetch={false} />
  </View>
);

/** Of the location header and the search bar. */
const TOP = 136;

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: TOP, backgroundColor: COLORS.light.background_Primary },
});
