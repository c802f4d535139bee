import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderLeft } from './components/tab-header/HeaderLeft';
import { HeaderRight } from './components/tab-header/HeaderRight';

/** The header of the Chat and Carts tabs: `navigation.setOptions({ header: () => <MainHeader />, headerShown: true })`. */
export function MainHeader() {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { marginTop: top + SpacingValue['space-small'] }]}>
      <HeaderLeft size={20} showLogo />
      <HeaderRight />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
});
