import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Snackbar } from '@storefront/design/overlays/Snackbar';
import { Text } from '@storefront/design/text/Text';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CART_SCREEN_EVENTS } from '../events';
import { useSnackbarTextStyle } from './useSnackbarTextStyle';

type Props = {
  errorText?: string;
  canShowSnackbar: boolean;
  dismissSnackbar: () => void;
  ctaText?: string;
  extraStyle?: StyleProp<ViewStyle>;
  /** The snackbar lies in the coupons' dialog. */
  isLgScreenModal?: boolean;
};

export const COUPON_ERROR_SNACKBAR_CONSTANTS = {
  ERROR_FALLBACK_MSSG: 'Apologies. This coupon is no longer valid.',
  CTA_TEXT_FALLBACK: 'OKAY',
  MAX_SNACKBAR_WIDTH: 740,
};

/** Says why a cart can't be ordered as it is; stays until the shopper dismisses it. */
export const CouponErrorSnackbar = (props: Props) =>
  props.canShowSnackbar ? <OpenSnackbar {...props} /> : null;

function OpenSnackbar({ errorText = '', dismissSnackbar, ctaText = '', extraStyle, isLgScreenModal }: Props) {
  const isLarge = useIsDesktop();
  const { bottom } = useSafeAreaInsets();
  const textStyle = useSnackbarTextStyle();

  useEffect(() => {
    Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.CHECKOUT_ERROR, context: errorText });
    Analytics.impressionEvent({ category: CART_SCREEN_EVENTS.CHECKOUT_ERROR_CLOSE, context: errorText });
  }, [errorText]);

  const dismiss = () => {
    Analytics.clickEvent({ category: CART_SCREEN_EVENTS.CHECKOUT_ERROR_CLOSE, context: errorText });
    dismissSnackbar();
  };
  const { ERROR_FALLBACK_MSSG, CTA_TEXT_FALLBACK } = COUPON_ERROR_SNACKBAR_CONSTANTS;
  return (
    <Snackbar
      isActive
      isAutoDismiss={false}
      accessoryLeft={<SvgIcon icon="AlertCircle" width={20} height={20} color="color-critical-300" />}
      touchableRight={
        <Pressable accessibilityRole="button" hitSlop={6} onPress={dismiss}>
          <Text category={isLarge ? 'btn3' : 'btn5'} color="color-positive-200">
            {ctaText.trim() ? ctaText : CTA_TEXT_FALLBACK}
          </Text>
        </Pressable>
      }
      childrenStyle={textStyle}
      style={[
        styles.bar,
        isLarge
          ? [styles.large, isLgScreenModal && styles.inModal]
          : { marginHorizontal: 16, marginBottom: isPlatform('web') ? 24 : Math.max(bottom, 24) },
        extraStyle,
      ]}
    >
      {errorText.trim() ? errorText : ERROR_FALLBACK_MSSG}
    </Snackbar>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 12 },
  large: { maxWidth: COUPON_ERROR_SNACKBAR_CONSTANTS.MAX_SNACKBAR_WIDTH, bottom: 24 },
  inModal: { marginHorizontal: 24 },
});
