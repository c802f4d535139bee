import { ScreenModal } from '@fervola/design/ScreenModal';
import { Text } from '@fervola/design/text/Text';
import { COLORS } from '@fervola/design/theme/colors';
import { useUpdatedLocalization } from '@fervola/graphql/localization';
import { EVENTS } from '@fervola/shell/analytics/events';
import { logClickEvent, logImpression } from '@fervola/shell/analytics/logging';
import { LOG_SCREEN_NAME } from '@fervola/shell/analytics/vocabulary';
import { LINKING_URL, SCREEN_WIDTH, WINDOW_WIDTH } from '@fervola/shell/constants';
import { handleNavigation } from '@fervola/shell/handleNavigation';
import { Button } from '@foundation/buttons/Button';
import type { ButtonVariant } from '@foundation/buttons/buttonColors';
import { FullWidthButton } from '@foundation/buttons/FullWidthButton';
import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BillCart } from '../data/Cart';

type Props = {
  footer: NonNullable<NonNullable<BillCart['data']>['footer']>;
  restaurantId?: string;
  /** Settles the bill without a payment. */
  goToPaymentsPage: () => void;
};

const { PAYMENT_CART } = LOG_SCREEN_NAME;
const GAP = 16;

/** The footer of a bill that the cover charge has already paid. */
export function SettleBillFooter({ footer, restaurantId, goToPaymentsPage }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const ctas = footer.ctaList?.filter(cta => cta !== null) ?? [];
  const width = (WINDOW_WIDTH - GAP * (ctas.length + 1)) / ctas.length;

  const details = { screen: PAYMENT_CART, context: restaurantId };

  useOnMount(() => logImpression(EVENTS.SETTLE_MY_BILL_FOOTER, details));

  function press({ text, link }: (typeof ctas)[number]) {
    logClickEvent(EVENTS.SETTLE_BILL_CTA_CLICK(text ?? ''), details);
    if (link === LINKING_URL.settleMyBill) setIsAsking(true);
    else handleNavigation(link);
  }

  return (
    <View style={[styles.panel, { paddingBottom: GAP + bottom }]}>
      <Text variant="body_B2_Med" color={footer.coverChargeRemainingTextColor || 'primary'}>
        {footer.coverChargeRemainingText}
      </Text>
      <Text variant="body_B3_Reg" color="primary">
        {footer.coverChargeRemainingSubtext}
      </Text>
      <View testID="reserve-cta-list" style={styles.ctas}>
        {ctas.map((cta, index) => {
          const isLow = cta.type === 'tertiary-low';
          return (
            <FullWidthButton
              key={`${cta.text}${cta.link}`}
              testID={`full-width-button-${index}`}
              variant={isLow ? 'tertiary' : ((cta.type as ButtonVariant | null) ?? 'primary')}
              onPress={() => press(cta)}
              style={[styles.cta, { width }, isLow && styles.low]}
            >
              {cta.text}
            </FullWidthButton>
          );
        })}
      </View>
      <SettleBillConfirmModal
        isVisible={isAsking}
        onSettleBillPress={() => {
          logClickEvent(EVENTS.SETTLE_MY_BILL, details);
          setIsAsking(false);
          goToPaymentsPage();
        }}
        onClose={() => {
          logClickEvent(EVENTS.SETTLE_MY_BILL_BACK, details);
          setIsAsking(false);
        }}
      />
    </View>
  );
}

type ModalProps = { isVisible: boolean; onSettleBillPress: () => void; onClose: () => void };

function SettleBillConfirmModal({ isVisible, onSettleBillPress, onClose }: ModalProps) {
  const isRead = useIsRead(isVisible);
  const { header, cancel, settleBill } = useUpdatedLocalization('PAYMENT.SETTLEMYBILL');
  return (
    <ScreenModal
      transparent
      visible={isVisible}
      animationType="slide"
      statusBarTranslucent
      onRequestClose={onClose}
    >
      <View style={styles.screen}>
        <View style={styles.card}>
          <Text variant="header_H4_Black" textAlign="center">
            {header}
          </Text>
          <View style={styles.answers}>
            <Button
              testID="footer-button"
              variant="secondary"
              buttonSize="medium"
              onPress={onClose}
              style={styles.answer}
            >
              {cancel}
            </Button>
            <Button
              testID="footer-button"
              buttonSize="medium"
              onPress={() => isRead() && onSettleBillPress()}
              style={styles.answer}
            >
              {settleBill}
            </Button>
          </View>
        </View>
      </View>
    </ScreenModal>
  );
}

const { background_Primary } = COLORS.light;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: GAP,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: background_Primary,
    boxShadow: '0px -2px 8px rgba(0,0,0,0.12)',
  },
  ctas: { flexDirection: 'row', gap: GAP, marginTop: 12 },
  cta: { height: 58, borderRadius: 12 },
  low: { backgroundColor: COLORS.custom.background_Tertiary },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.custom.overlay },
  card: {
    width: 0.75 * SCREEN_WIDTH,
    padding: 20,
    gap: 20,
    borderRadius: 20,
    backgroundColor: background_Primary,
  },
  answers: { flexDirection: 'row', gap: 8 },
  answer: { flex: 1, paddingHorizontal: 4 },
});
