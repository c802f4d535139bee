import { Stack } from '@storefront/design/layout/Stack';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { PaymentDowntimeNudge } from '@storefront/ui-kit/widgets/PaymentDowntimeNudge';
import { StyleSheet, View } from 'react-native';
import { MORE_PAYMENT_METHOD, NEW_PAYMENT_METHOD } from '../../copies';
import { usePaymentSelector } from '../../data/PaymentContext';
import { MethodCard } from './MethodCard';
import { MethodList } from './MethodList';
import { SavedPaymentGroup } from './SavedPaymentGroup';

/** All payment methods, the saved ones first. */
export function PaymentMethodList() {
  const { paymentGroup } = usePaymentSelector(({ paymentMethods }) => paymentMethods);
  const { active, message } = usePaymentSelector(({ payments }) => payments);
  const isDesktop = useIsDesktop();
  const saved = paymentGroup.find(group => group.groupName === 'SAVED_OPTIONS');
  const methods = saved?.disabled ? [] : (saved?.paymentMethods ?? []);

  return (
    <View style={[styles.list, !isDesktop && styles.inset]}>
      <PaymentDowntimeNudge showNudge={!active} message={message} style={styles.notice}>
        {methods.length ? (
          <Stack spacing="space-xx-large">
            <SavedPaymentGroup methods={methods} />
            <MethodCard title={MORE_PAYMENT_METHOD} hasBGCard={false}>
              <MethodList />
            </MethodCard>
          </Stack>
        ) : (
          <MethodCard title={NEW_PAYMENT_METHOD} hasBGCard={false}>
            <MethodList />
          </MethodCard>
        )}
      </PaymentDowntimeNudge>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginBottom: SpacingValue['space-small'] },
  inset: { paddingHorizontal: SpacingValue['space-medium'] },
  notice: { borderRadius: 12, marginBottom: SpacingValue['space-x-large'] },
});
