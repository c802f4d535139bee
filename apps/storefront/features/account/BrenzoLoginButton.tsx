import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { ElevationValue } from '@storefront/design/theme/ElevationValue';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { Pressable, StyleSheet } from 'react-native';
import { CTA_ARD_EVENT } from './events';
import { useAuthHandler } from './useAuthHandler';

type Props = {
  /** The cart, for the button's events. */
  context: { cartId?: string; cartType?: string };
};

/** Logs a guest in on the way to the checkout. */
export function BrenzoLoginButton({ context }: Props) {
  const [, openLogin] = useAuthHandler();
  const isDesktop = useIsDesktop();
  const event = { category: CTA_ARD_EVENT, context };

  useOnMount(() => Analytics.impressionEvent(event));

  const logIn = () => {
    Analytics.clickEvent(event);
    openLogin(true, { redirectPath: 'cart' });
  };

  return (
    <Pressable
      role="button"
      onPress={logIn}
      style={({ pressed }) => [styles.button, isDesktop && styles.wide, pressed && styles.pressed]}
    >
      <SvgIcon icon="Brenzo" width={18} height={24} color="color-basic-0" />
      <Text category="btn2" weight="bold" color="color-basic-0">
        Login with Brenzo
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacingValue['space-x-small'],
    paddingHorizontal: SpacingValue['space-medium'],
    borderRadius: 12,
    backgroundColor: '#FF5200',
    boxShadow: '12px 24px 28px rgba(255, 82, 0, 0.1)',
  },
  wide: { minWidth: 310, ...ElevationValue[3] },
  pressed: { backgroundColor: '#E04800' },
});
