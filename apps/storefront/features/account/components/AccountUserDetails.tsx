import { Text } from '@storefront/design/text/Text';
import { StyleSheet, View } from 'react-native';
import { useSuspenseUser } from '../data/useSuspenseUser';
import { AccountProfilePictureIcon } from './AccountProfilePictureIcon';

/** The signed-in shopper in one row. */
export function AccountUserDetails() {
  const { name = '', email, mobile } = useSuspenseUser() ?? {};
  return (
    <View style={styles.row}>
      <AccountProfilePictureIcon userName={name} />
      <View style={styles.texts}>
        <Text weight="bold">{name}</Text>
        <Text category="b2">{email}</Text>
        <Text category="b2">{mobile}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
