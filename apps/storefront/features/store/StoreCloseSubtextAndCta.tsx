import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { Text } from '@storefront/design/text/Text';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useDorivNavigation } from '@storefront/navigation/useDorivNavigation';
import { StyleSheet, View } from 'react-native';

/** Leads from a closed store to all other stores. */
export function StoreCloseSubtextAndCta() {
  const navigation = useNavigation<StorefrontNavigation>();
  const root = useDorivNavigation();
  const home = ['DorivHome', { screen: 'Explore' }] as const;
  const goHome = () => (root ? root.navigate(...home) : navigation.navigate(...home));
  return (
    <View style={styles.prompt}>
      <Text category="b2" color="medium">
        Don't worry, there's still a lot to explore.
      </Text>
      <Button onPress={goHome}>Go to Doriv Home</Button>
    </View>
  );
}

const styles = StyleSheet.create({ prompt: { alignItems: 'center', gap: 16 } });
