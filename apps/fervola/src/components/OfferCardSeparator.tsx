import { COLORS } from '@fervola/design/theme/colors';
import { StyleSheet, View } from 'react-native';

/** The plus that joins two neighbouring offer cards. */
export const OfferCardSeparator = () => (
  <View style={styles.disc}>
    <View style={styles.upright} />
    <View style={styles.across} />
  </View>
);

const { offers_white, white, transparent } = COLORS.custom;

const styles = StyleSheet.create({
  disc: {
    width: 20,
    height: 20,
    zIndex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    marginHorizontal: -5,
    borderRadius: 10,
    backgroundColor: offers_white,
    elevation: 10,
    shadowColor: transparent,
  },
  upright: { width: 2, height: 11, backgroundColor: white },
  across: { position: 'absolute', width: 11, height: 2, backgroundColor: white },
});
