import { LinearGradient } from '@platform/LinearGradient';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { BrenzoLoginButton } from '@storefront/features/account/BrenzoLoginButton';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { StyleSheet, View } from 'react-native';
import { DISPLAY_COPIES } from './copies';

const ASSETS = {
  DORIV_LOGO: { id: 'static-assets/guest-login/logo', width: 84, height: 28 },
  BRENZO_LOGO_TEXT: { id: 'static-assets/guest-login/brenzo_logo', width: 76, height: 24 },
  BACKGROUND: { id: 'static-assets/guest-login/background', width: 148, height: 204 },
  STICKER: { id: 'static-assets/guest-login/sticker', width: 96, height: 96 },
};
const GRADIENT_COLORS = ['rgba(255, 82, 0, 1)', 'rgba(237, 140, 86, 1)'] as const;
const BULLET_SIZE = 48;

/** Tells a guest at the checkout the benefits of an account, and offers to log in. */
export function LoginBenefits() {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const cart = useCartViewData(storeId);
  const isDesktop = useIsDesktop();

  return (
    <View
      style={[
        styles.card,
        isDesktop
          ? { ...styles.onLargeScreen, backgroundColor: value['color-basic-0'] }
          : { ...styles.acrossScreen, backgroundColor: value['color-background-secondary'] },
      ]}
    >
      <CdnImage {...ASSETS.STICKER} style={styles.sticker} />
      <CdnImage {...ASSETS.BACKGROUND} style={styles.background} />
      <CdnImage {...ASSETS.DORIV_LOGO} />
      <View style={styles.heading}>
        <Text weight="bold">{DISPLAY_COPIES.PLACE_ORDER}</Text>
        <CdnImage {...ASSETS.BRENZO_LOGO_TEXT} alt="Brenzo" />
        <Text weight="bold">{DISPLAY_COPIES.PLACE_ORDER_SUBTEXT}</Text>
      </View>
      {DISPLAY_COPIES.BULLETS.map(({ icon, text }) => (
        <View key={icon} style={styles.bullet}>
          <LinearGradient colors={GRADIENT_COLORS} style={styles.circle}>
            <SvgIcon icon={icon} color="color-basic-0" />
          </LinearGradient>
          <Text weight="bold" style={{ width: isDesktop ? '65%' : '60%' }}>
            {text}
          </Text>
        </View>
      ))}
      <BrenzoLoginButton context={{ cartId: cart?.id, cartType: cart?.cartType }} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingValue['space-x-large'], paddingVertical: SpacingValue['space-x-large'] },
  onLargeScreen: { paddingHorizontal: SpacingValue['space-x-large'], borderRadius: 16 },
  acrossScreen: {
    marginHorizontal: -SpacingValue['space-medium'],
    paddingHorizontal: SpacingValue['space-medium'],
  },
  sticker: { position: 'absolute', top: 0, right: 0 },
  background: { position: 'absolute', bottom: SpacingValue['space-x-large'], right: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-xx-small'] },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-medium'] },
  circle: {
    width: BULLET_SIZE,
    height: BULLET_SIZE,
    borderRadius: BULLET_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
