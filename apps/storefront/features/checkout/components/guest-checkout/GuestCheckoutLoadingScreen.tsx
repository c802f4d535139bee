import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { DISPLAY_COPIES } from './copies';

/** Shows for a moment which company runs the checkout. */
export function GuestCheckoutLoadingScreen() {
  const { value } = useTheme();
  const width = useWindowDimensions().width * 0.272;

  return (
    <View style={[styles.screen, { backgroundColor: value['color-background-primary'] }]}>
      <SvgIcon icon="LockFilled" width={22} height={22} color="color-positive" />
      <Text category="b3" weight="medium" color="low">
        {DISPLAY_COPIES.SECURE_CHECKOUT_TITLE}
      </Text>
      <CdnImage id="app-assets/doriv_on_brenzo" width={width} height={width * 0.44} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SpacingValue['space-x-small'] },
});
