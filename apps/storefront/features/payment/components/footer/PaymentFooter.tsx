import { platformOS } from '@platform/platformOS';
import { useOnMount } from '@platform/useOnMount';
import { Button } from '@storefront/design/controls/Button';
import { Surface } from '@storefront/design/layout/Surface';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Bill } from '@storefront/features/cart/bill/Bill';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { formatNumberWithIndianSystem } from '@storefront/ui-kit/format/numbers';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PAYMENT_FOOTER_SECTION } from '../../copies';
import { usePaymentLayoutUpdates } from '../../data/PaymentLayoutContext';
import { usePaymentOrder } from '../../data/usePaymentOrder';
import { usePaymentStoreId } from '../../data/usePaymentStore';
import { FOOTER_PAYMENT_ANALYTICS } from '../../events';
import { usePaymentEventContext } from '../../logic/usePaymentEventContext';
import { TEST_IDS } from '../../testIds';
import { BottomSheetWrapper } from '../BottomSheetWrapper';
import { useFooterPayment } from './useFooterPayment';

const ELEVATIONS = { ios: 4, web: 5, android: 8 };
const FOOTER_HEIGHT = 72;

/** The amount to pay, and the button that pays it. */
export function PaymentFooter() {
  const storeId = usePaymentStoreId() ?? '';
  const order = usePaymentOrder();
  const cart = useCartViewData(storeId);
  const context = usePaymentEventContext();
  const { bottom } = useSafeAreaInsets();
  const { payNow, isPaymentValid } = useFooterPayment();
  const [isOpen, setIsOpen] = useState(false);
  // The height that the footer covers: on a wide page none, as the bill stands above it.
  const covered = useIsDesktopWeb() ? 0 : FOOTER_HEIGHT + bottom;
  // The order's own bill, as its cart may have been filled again.
  const total = (order ?? cart)?.bill?.billTotal ?? 0;

  useOnMount(() =>
    Analytics.impressionEvent({ category: FOOTER_PAYMENT_ANALYTICS.SHOW_BILL, label: order?.id, context }),
  );

  const toggle = () => {
    const { HIDE_BILL, SHOW_BILL } = FOOTER_PAYMENT_ANALYTICS;
    Analytics.clickEvent({ category: isOpen ? HIDE_BILL : SHOW_BILL, label: order?.id, context });
    setIsOpen(!isOpen);
  };
  const { view_detailed_bill, hide_detailed_bill, pay_now } = PAYMENT_FOOTER_SECTION;
  return (
    <>
      <BottomSheetWrapper usePortal={false} open={isOpen} onClose={() => setIsOpen(false)}>
        <View style={{ paddingBottom: covered }}>
          <Bill storeId={storeId} shouldRenderFooterPayment />
        </View>
      </BottomSheetWrapper>
      <Surface
        color="color-background-primary"
        elevation={ELEVATIONS[platformOS]}
        style={[styles.footer, { paddingBottom: bottom }]}
      >
        <DWebWrapper>
          <View style={styles.amount}>
            <Text category="h5" weight="bold" color="highest">
              {formatNumberWithIndianSystem(total, { showRupeeSymbol: true })}
            </Text>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              hitSlop={{ top: 12, bottom: 12 }}
              onPress={toggle}
            >
              <Text category="b3" weight="medium" color="primary">
                {isOpen ? hide_detailed_bill : view_detailed_bill}
              </Text>
            </Pressable>
          </View>
          <Button testID={TEST_IDS.pay_now} disabled={!isPaymentValid} onPress={payNow} style={styles.button}>
            {pay_now}
          </Button>
        </DWebWrapper>
      </Surface>
    </>
  );
}

/** On a wide page, aligns the footer's content with the column of methods. */
function DWebWrapper({ children }: { children: ReactNode }) {
  const isDesktopWeb = useIsDesktopWeb();
  const { left, width } = usePaymentLayoutUpdates().layout;
  const place = left || width ? { left, width } : styles.centred;
  return <View style={[styles.content, isDesktopWeb && place]}>{children}</View>;
}

const styles = StyleSheet.create({
  footer: { zIndex: 2, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: FOOTER_HEIGHT,
    paddingHorizontal: SpacingValue['space-medium'],
    paddingVertical: SpacingValue['space-small'],
  },
  centred: { width: '70%', marginHorizontal: '15%' },
  amount: { width: '38%' },
  button: { width: '58%' },
});
