import { useNavigation } from '@react-navigation/native';
import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Pressable, StyleSheet, View } from 'react-native';
import { usePaymentAmount } from '../../data/usePaymentAmount';

/** The card's own header on large screens, where the page has none. */
export function HeaderDesktop({ showEditCta = true }: { showEditCta?: boolean }) {
  const { value } = useTheme();
  const navigation = useNavigation<StorefrontNavigation>();
  const amount = usePaymentAmount();
  const goBack = () => navigation.canGoBack() && navigation.goBack();

  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label="Back to the cart"
        onPress={() => navigation.navigate('Home', { screen: 'Cart' })}
        style={[styles.back, { backgroundColor: value['color-background-secondary'] }]}
      >
        <SvgIcon icon="ArrowLeft" width={20} height={20} />
      </Pressable>
      <Text category="h5" weight="bold" style={styles.half}>{`To pay: ${amount}`}</Text>
      {showEditCta && (
        <View style={styles.half}>
          <Button
            color="tertiary"
            elevation={1}
            onPress={goBack}
            style={[styles.edit, { borderColor: value['color-basic-15'] }]}
          >
            Edit cart
          </Button>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-medium'] },
  back: { padding: SpacingValue['space-small'], borderRadius: 12 },
  half: { flex: 1 },
  edit: { borderWidth: 1, borderRadius: 12 },
});
