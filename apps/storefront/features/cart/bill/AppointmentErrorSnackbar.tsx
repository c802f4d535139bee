import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CartViewData } from '../data/CartView';
import { CART_SCREEN_EVENTS } from '../events';
import { useSnackbarTextStyle } from './useSnackbarTextStyle';

type Props = {
  errorText: string;
  canShowSnackbar: boolean;
  dismissSnackbar: () => void;
  cart: CartViewData | null;
  ctaText?: string;
  extraStyle?: StyleProp<ViewStyle>;
};

export const APPOINTMENT_ERROR_SNACKBAR_CONSTANTS = {
  ERROR_FALLBACK_MSSG: 'This time slot is no longer available',
  CTA_TEXT_FALLBACK: 'Okay',
  MAX_SNACKBAR_WIDTH: 740,
};

/** The height of the bar at the bottom of the phone's cart, above which the snackbar stands. */
const bottomBarHeight = (inset: number) => {
  if (isPlatform('web')) return 88;
  return isPlatform('android') ? 120 : Math.max(inset + 80, 24);
};

/** Says that an appointment's time is taken, with a button to the other times. */
export const AppointmentErrorSnackbar = (props: Props) =>
  props.canShowSnackbar ? <OpenSnackbar {...props} /> : null;

function OpenSnackbar({ errorText, dismissSnackbar, cart, ctaText = '', extraStyle }: Props) {
  const { value } = useTheme();
  const isLarge = useIsDesktop();
  const { bottom } = useSafeAreaInsets();
  const textStyle = useSnackbarTextStyle();

  const { id: productId, productType, price } = cart?.cartItems?.[0]?.item ?? {};
  const context = {
    productId,
    productType,
    price,
    // The collector knows the field by this spelling.
    billAmmount: cart?.bill?.billTotal,
    cartId: cart?.id,
    errorMessage: errorText,
  };
  const event = { category: CART_SCREEN_EVENTS.SLOT_ERROR, context };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each thing that it says.
  useEffect(() => Analytics.impressionEvent(event), [JSON.stringify(context)]);

  const dismiss = () => {
    Analytics.clickEvent(event);
    dismissSnackbar();
  };
  const { ERROR_FALLBACK_MSSG, CTA_TEXT_FALLBACK } = APPOINTMENT_ERROR_SNACKBAR_CONSTANTS;
  return (
    <Snackbar
      isActive
      isAutoDismiss={false}
      accessoryLeft={<SvgIcon icon="InfoFilled" width={20} height={20} color="color-negative" />}
      touchableRight={
        <Pressable
          accessibilityRole="button"
          hitSlop={6}
          onPress={dismiss}
          style={[
            styles.pill,
            { borderColor: value['color-basic-60'], backgroundColor: value['color-basic-75'] },
          ]}
        >
          <Text category={isLarge ? 'btn3' : 'btn5'} color="color-basic-0">
            {ctaText.trim() ? ctaText : CTA_TEXT_FALLBACK}
          </Text>
        </Pressable>
      }
      childrenStyle={textStyle}
      style={[
        styles.bar,
        { backgroundColor: value['color-basic-100'] },
        isLarge ? styles.large : { marginHorizontal: 16, marginBottom: bottomBarHeight(bottom) },
        extraStyle,
      ]}
    >
      {errorText.trim() ? errorText : ERROR_FALLBACK_MSSG}
    </Snackbar>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 16 },
  large: {
    maxWidth: APPOINTMENT_ERROR_SNACKBAR_CONSTANTS.MAX_SNACKBAR_WIDTH,
    marginHorizontal: 24,
    marginBottom: 24,
  },
  pill: { paddingHorizontal: 12, paddingVertical: 6, borderWidth: 1, borderRadius: 20 },
});
