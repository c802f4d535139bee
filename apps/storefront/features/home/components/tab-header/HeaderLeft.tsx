import { StyleSheet, View } from 'react-native';
import { BackToHost } from '../masthead/BackToHost';
import { HeaderLogo } from '../masthead/HeaderLogo';

type Props = { showLogo?: boolean; size?: number };

export const HeaderLeft = ({ showLogo, size }: Props) => (
  <View style={styles.row}>
    <BackToHost size={size} />
    {showLogo && <HeaderLogo />}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 16 } });
