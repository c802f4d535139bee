import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOGIN_FIRST_COPIES } from '../copies';
import { useAuthHandler } from '../useAuthHandler';
import { AccountProfilePictureIcon } from './AccountProfilePictureIcon';

type Props = { children: ReactNode };

/** For pages about the shopper: a guest, whom a link can bring here, is asked to log in. */
export const ShopperOnly = ({ children }: Props) => (useSignedIn() ? children : <LoginFirst />);

function LoginFirst() {
  const { value } = useTheme();
  const [, openLogin] = useAuthHandler();

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-primary'] }]}>
      <AccountProfilePictureIcon userName="" />
      <Text category="h4" weight="bold" style={styles.text}>
        {LOGIN_FIRST_COPIES.TITLE}
      </Text>
      <Text color="medium" style={styles.text}>
        {LOGIN_FIRST_COPIES.TEXT}
      </Text>
      <Button onPress={() => openLogin(true)}>{LOGIN_FIRST_COPIES.LOGIN}</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  text: { textAlign: 'center' },
});
