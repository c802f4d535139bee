import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useLeaveScreen } from '@storefront/navigation/useLeaveScreen';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { HeaderText } from '@storefront/ui-kit/widgets/HeaderText';
import { StyleSheet, View } from 'react-native';
import { PAYMENT } from '../copies';
import { PAYNOW_METHOD_ANALYTICS } from '../events';
import { usePaymentEventContext } from '../logic/usePaymentEventContext';

/** The payment's back button. For a guest the store's name stands beside it, instead of a title. */
export function PaymentHeader({ showTitle = false }: { showTitle?: boolean }) {
  const context = usePaymentEventContext();
  const leave = useLeaveScreen();

  const press = () => {
    Analytics.clickEvent({ category: PAYNOW_METHOD_ANALYTICS.BACK_BTN, context });
    leave();
  };
  return (
    <View style={styles.row}>
      <SvgIcon
        icon="ArrowLeft"
        width={20}
        height={20}
        hitSlop={8}
        accessibilityLabel="Back"
        onPress={press}
      />
      {showTitle && (
        <HeaderText weight="medium" role="heading">
          {PAYMENT}
        </HeaderText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingValue['space-medium'],
    marginLeft: SpacingValue['space-medium'],
  },
});
