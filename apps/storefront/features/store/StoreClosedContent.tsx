import { useNavigation } from '@react-navigation/native';
import { Text } from '@storefront/design/text/Text';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { style?: StyleProp<ViewStyle>; flex?: number };

/** Replaces the content of a store that its seller has closed. */
export function StoreClosedContent({ style, flex }: Props) {
  const navigation = useNavigation<StorefrontNavigation>();
  const signedIn = useSignedIn();
  const [, openLogin] = useAuthHandler();
  const openQuestions = () => {
    if (signedIn) navigation.navigate('Account', { screen: 'FAQ' });
    else openLogin(true);
  };

  return (
    <View style={[styles.notice, { flex }, style]}>
      <Text category="b1" weight="medium" color="medium" style={styles.text}>
        {'This Ravirurev has been \npermanently closed by the seller'}
      </Text>
      <Text category="b1" style={styles.text}>
        Have questions? Read Doriv{' '}
        <Text
          category="b1"
          weight="bold"
          color="color-primary"
          accessibilityRole="link"
          onPress={openQuestions}
        >
          FAQ
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', justifyContent: 'center', gap: 24, paddingVertical: 80 },
  text: { textAlign: 'center' },
});
