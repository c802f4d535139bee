import { LinearGradient } from '@platform/LinearGradient';
import { useIsShown } from '@platform/useIsShown';
import { useOnMount } from '@platform/useOnMount';
import { Input } from '@storefront/design/controls/Input';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { fireMetaPixelEvents } from '@storefront/shell/ad-pixel/metaPixel';
import { META_PIXEL_CONTENT_NAME, META_PIXEL_EVENT_NAMES } from '@storefront/shell/ad-pixel/metaPixelNames';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ApiError } from '@storefront/shell/api/ApiError';
import { Logger } from '@storefront/shell/Logger';
import { useToast } from '@storefront/ui-kit/feedback/useToast';
import { ThreeDotsLoader } from '@storefront/ui-kit/loaders/ThreeDotsLoader';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { NEW_UPI_METHOD } from '../../copies';
import { usePaymentDispatch } from '../../data/PaymentContext';
import type { SelectedPaymentMethod } from '../../data/PaymentState';
import { PAYMENT_API_ERRORS, verifyUPI } from '../../data/paymentCalls';
import { PAYMENT_EVENTS } from '../../events';
import { CUSTOM_UPI_LABEL } from '../../logic/upiApps';
import { usePaymentEventContext } from '../../logic/usePaymentEventContext';

const UPI_ID = /^[\w._-]+@[\w]+$/;
const SHIELD_UPI = 'doriv/payments/shield_upi_green';
const PICK: SelectedPaymentMethod = { category: 'NEW', type: 'UPI', value: CUSTOM_UPI_LABEL };

/** The field for a UPI id, which can be used once the server has verified it. */
export function NewUPI({ paymentInProgress = false }: { paymentInProgress?: boolean }) {
  const { value } = useTheme();
  const { cartId, orderId } = usePaymentEventContext();
  const dispatch = usePaymentDispatch();
  const [showToast] = useToast();
  const isShown = useIsShown();
  const [vpa, setVpa] = useState('');
  const latest = useRef('');
  const [state, setState] = useState<'typed' | 'checking' | 'verified' | 'refused'>('typed');

  useOnMount(() => {
    Analytics.impressionEvent({
      category: PAYMENT_EVENTS.SAVE_UPI,
      label: orderId,
      context: { checked: true },
    });
    Analytics.impressionEvent({ category: PAYMENT_EVENTS.UPI_ID, context: { cartId } });
  });

  const select = (extraData?: string) =>
    dispatch({ type: 'UPDATE_SELECTED_PAYMENT_METHOD', payload: { ...PICK, extraData } });

  const type = (text: string) => {
    setVpa(text);
    latest.current = text;
    // The text has changed, so it is no longer verified.
    if (state === 'verified') select();
    setState('typed');
  };

  async function verify() {
    setState('checking');
    let isValid = false;
    try {
      isValid = await verifyUPI({ vpa });
    } catch (failure) {
      Logger.recordError(failure);
      if (!(failure instanceof ApiError && failure.is4xxError())) {
        if (!isShown() || latest.current !== vpa) return;
        setState('typed');
        return showToast(PAYMENT_API_ERRORS.VERIFY_UPI);
      }
    }
    if (!isShown() || latest.current !== vpa) return;
    Analytics.impressionEvent({ category: PAYMENT_EVENTS.UPI_ID_CHECKED, context: { cartId } });
    setState(isValid ? 'verified' : 'refused');
    if (!isValid) return;
    Analytics.clickEvent({ category: PAYMENT_EVENTS.UPI_ID, context: { cartId } });
    fireMetaPixelEvents(META_PIXEL_EVENT_NAMES.ADD_PAYMENT_INFO, {
      content_name: META_PIXEL_CONTENT_NAME.UPI,
    });
    select(vpa);
  }

  const isRefused = state === 'refused';
  return (
    <Stack spacing="space-x-small">
      <Input
        label={NEW_UPI_METHOD.ENTER_UPI_ID}
        value={vpa}
        onChangeText={type}
        returnKeyType="go"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        keyboardType="email-address"
        error={isRefused}
        hint={isRefused ? NEW_UPI_METHOD.VPA_ERROR : undefined}
        accessoryRight={
          <VerifyUpiButton
            disabled={!UPI_ID.test(vpa) || state === 'verified' || paymentInProgress}
            loading={state === 'checking'}
            verified={state === 'verified'}
            onPress={verify}
          />
        }
      />
      <LinearGradient
        colors={[value['color-positive-25'], value['color-basic-0'], value['color-basic-0']]}
        locations={[0, 0.5, 1]}
        start={[0, 0]}
        end={[1, 0]}
        style={styles.promise}
      >
        <CdnImage id={SHIELD_UPI} width={16} height={18} />
        <Text category="b3" style={styles.text}>
          {NEW_UPI_METHOD.UPI_SAVED_SECURELY}
        </Text>
      </LinearGradient>
    </Stack>
  );
}

type ButtonProps = { disabled: boolean; loading: boolean; verified: boolean; onPress: () => void };

function VerifyUpiButton({ disabled, loading, verified, onPress }: ButtonProps) {
  const isActive = !disabled && !loading;
  return (
    <Pressable role="button" disabled={!isActive} hitSlop={12} onPress={onPress}>
      {loading ? (
        <View style={styles.dots}>
          <ThreeDotsLoader color="color-primary" />
        </View>
      ) : (
        <Text
          category="b2"
          weight={isActive ? 'medium' : 'regular'}
          color={isActive || verified ? 'primary' : 'medium'}
        >
          {verified ? 'Verified' : 'Verify'}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  promise: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-x-small'],
    padding: SpacingValue['space-x-small'],
    borderRadius: 16,
  },
  text: { flex: 1 },
  dots: { width: 44, height: 20 },
});
