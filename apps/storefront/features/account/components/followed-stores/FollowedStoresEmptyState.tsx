import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { RootNavigation } from '@storefront/navigation/DorivContext';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import { FOLLOWED_STORES_COPIES } from '../../copies';

export function FollowedStoresEmptyState() {
  const { value } = useTheme();
  const own = useNavigation<RootNavigation>();
  const navigation = useDorivNavigation() ?? own;

  return (
    <View style={[styles.page, { backgroundColor: value['color-background-primary'] }]}>
      <CdnImage id="doriv/followed_stores_empty_state.png" width={250} height={150} />
      <Text category="h4" weight="bold" style={styles.text}>
        {FOLLOWED_STORES_COPIES.EMPTY_TITLE}
      </Text>
      <Text color="medium" style={styles.text}>
        {FOLLOWED_STORES_COPIES.EMPTY_TEXT}
      </Text>
      {!isPlatform('web') && (
        <Button
          onPress={() => navigation.navigate('DorivHome', { screen: 'Explore' })}
          style={{ backgroundColor: value['color-basic-100'] }}
        >
          {FOLLOWED_STORES_COPIES.EXPLORE}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 36, padding: 16 },
  text: { textAlign: 'center' },
});
