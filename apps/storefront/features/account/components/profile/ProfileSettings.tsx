import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useIsMobileWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { StyleSheet, View } from 'react-native';
import { PROFILE_COPIES } from '../../copies';
import { useLogout } from '../../useLogout';
import { AccountPage } from '../AccountPage';
import { ProfileSettingsContent } from './ProfileSettingsContent';

export function ProfileSettings() {
  const { value } = useTheme();
  const logout = useLogout();
  const isMobileWeb = useIsMobileWeb();

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-secondary'] }]}>
      <AccountPage>
        <ProfileSettingsContent />
      </AccountPage>
      {isMobileWeb && (
        <Text color="color-critical-400" accessibilityRole="button" onPress={logout} style={styles.logout}>
          {PROFILE_COPIES.LOGOUT}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  logout: { alignSelf: 'center', padding: 16 },
});
