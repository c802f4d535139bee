import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Text } from '@storefront/design/text/Text';
import { colorOf, type ThemeColor } from '@storefront/design/theme/colorOf';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useAuthHandler } from '@storefront/features/account/useAuthHandler';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { useIsDesktop, useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { DashBorderLine } from '@storefront/ui-kit/layout/DashBorderLine';
import { Emoji } from '@storefront/ui-kit/media/Emoji';
import { BottomSheet } from '@storefront/ui-kit/overlays/BottomSheet';
import { Card } from '@storefront/ui-kit/widgets/Card';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type CartErrorStatus, getCartErrorStatus } from '../data/cartStatus';
import { useCartView } from '../data/useCartView';
import { CART_SCREEN_EVENTS } from '../events';
import { useClearCartOrSay } from './useClearCartOrSay';

type ErrorContent = {
  title: string;
  subtitle: string;
  ctaText: string;
  ctaTextColor?: ThemeColor;
  ctaBorderColor?: ThemeColor;
  ctaBackgroundColor?: ThemeColor;
  emoji?: string;
};

export const CART_ERROR: Readonly<Record<CartErrorStatus, ErrorContent>> = {
  STORE_OFFLINE: {
    title: 'Uh-oh! Store is offline',
    subtitle: 'Please check back later',
    ctaText: 'Store not accepting orders',
    emoji: 'sad_emoji',
  },
  ITEM_UNAVAILABLE: {
    title: 'Some products are unavailable',
    subtitle: 'Remove unavailable products to proceed to select delivery address',
    ctaText: 'Remove unavailable products',
  },
  ALL_ITEM_UNAVAILABLE: {
    title: 'All products are unavailable',
    subtitle: 'Oops...! Products in your cart are no longer available. ',
    ctaText: 'Clear cart',
    ctaTextColor: 'color-critical-300',
    ctaBorderColor: 'color-critical-300',
    ctaBackgroundColor: 'color-basic-0',
  },
  GUEST_CART: {
    title: 'Almost there',
    subtitle: 'Enter login details or create an account',
    ctaText: 'Proceed with Phone Number',
    ctaTextColor: 'color-basic-0',
    ctaBorderColor: 'color-primary-400',
    ctaBackgroundColor: 'color-primary-400',
  },
};

type Props = { storeId: string; onLayout?: (event: LayoutChangeEvent) => void; open?: boolean };

/** Replaces the way to the payment when there is a problem: says which, and offers a solution. */
export function CartError({ storeId, onLayout, open = false }: Props) {
  const isLarge = useIsDesktop();
  const { cartViewData, cartStatus } = useCartView(storeId) ?? {};
  const status = getCartErrorStatus(cartViewData?.cartItems, cartStatus);
  if (!status) return null;

  const panel = <Panel storeId={storeId} status={status} cartId={cartViewData?.id} onLayout={onLayout} />;
  if (isLarge) return panel;
  return (
    <BottomSheet
      open={open}
      usePortal={false}
      showBackdrop={false}
      animate={false}
      disableHardwareBackClose
      style={styles.sheet}
    >
      {panel}
    </BottomSheet>
  );
}

type PanelProps = Pick<Props, 'storeId' | 'onLayout'> & { status: CartErrorStatus; cartId?: string };

function Panel({ storeId, status, cartId, onLayout }: PanelProps) {
  const isLarge = useIsDesktop();
  const isFlat = useIsDesktopWeb();
  const { bottom } = useSafeAreaInsets();
  const clearCart = useClearCartOrSay(storeId);
  const isRead = useIsRead(status);
  const [, openLogin] = useAuthHandler();

  const press = () => {
    if (status === 'ALL_ITEM_UNAVAILABLE' && isRead()) clearCart();
    if (status !== 'GUEST_CART') return;
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.LOGIN });
    openLogin(true);
  };
  return (
    <Card
      onLayout={onLayout}
      style={[
        styles.card,
        isLarge ? styles.large : { paddingBottom: SpacingValue['space-medium'] + bottom },
        isFlat && styles.flat,
      ]}
    >
      <Description orderStatus={status} cartId={cartId} />
      <CartErrorCta orderStatus={status} onCtaPress={press} />
    </Card>
  );
}

function Description({ orderStatus, cartId = '' }: { orderStatus: CartErrorStatus; cartId?: string }) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const signedIn = useSignedIn();
  const { title, subtitle, emoji } = CART_ERROR[orderStatus];

  useOnMount(() => {
    const { LOGIN, STORE_OFFLINE } = CART_SCREEN_EVENTS;
    if (orderStatus === 'GUEST_CART') Analytics.impressionEvent({ category: LOGIN });
    if (orderStatus === 'STORE_OFFLINE')
      Analytics.impressionEvent({ category: STORE_OFFLINE, label: signedIn ? cartId : '' });
  });

  return (
    <View style={isLarge && styles.grow}>
      <View style={[styles.description, isLarge && styles.reversed]}>
        <View style={styles.grow}>
          <Text category={isLarge ? 'h4' : 'h5'} weight="bold">
            {title}
          </Text>
          <Text category="b2" color="medium">
            {subtitle}
          </Text>
        </View>
        {emoji && (
          <View style={[styles.emoji, { borderColor: value['color-basic-15'] }]}>
            <Emoji id={emoji} width={28} height={28} />
          </View>
        )}
      </View>
      <Display lt={ScreenSize.Normal}>
        <DashBorderLine borderColor={value['color-basic-15']} style={styles.divider} />
      </Display>
    </View>
  );
}

function CartErrorCta({ orderStatus, onCtaPress }: { orderStatus: CartErrorStatus; onCtaPress: () => void }) {
  const { value } = useTheme();
  const {
    ctaText,
    ctaTextColor = 'color-basic-75',
    ctaBorderColor = 'color-basic-30',
    ctaBackgroundColor = 'color-basic-30',
  } = CART_ERROR[orderStatus];
  return (
    <Button
      color="tertiary"
      onPress={onCtaPress}
      style={[
        styles.cta,
        {
          borderColor: colorOf(value, ctaBorderColor),
          backgroundColor: colorOf(value, ctaBackgroundColor),
        },
      ]}
      textStyle={{ color: colorOf(value, ctaTextColor) }}
    >
      {ctaText}
    </Button>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: 'transparent' },
  card: { gap: SpacingValue['space-medium'], borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  large: { flexDirection: 'row', alignItems: 'center' },
  flat: { backgroundColor: 'transparent', boxShadow: 'none' },
  grow: { flex: 1, gap: 4 },
  description: { flexDirection: 'row', alignItems: 'center', gap: SpacingValue['space-medium'] },
  reversed: { flexDirection: 'row-reverse' },
  emoji: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
  },
  divider: { marginTop: SpacingValue['space-medium'] },
  cta: { minHeight: 48, maxHeight: 52, borderWidth: 1, borderRadius: 12 },
});
