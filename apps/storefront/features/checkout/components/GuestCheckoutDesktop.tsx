import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Card } from '@storefront/ui-kit/widgets/Card';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashBorderLineWithText } from './DashBorderLineWithText';
import { GuestCheckoutDeliveryForm } from './GuestCheckoutDeliveryForm';
import { DISPLAY_COPIES } from './guest-checkout/copies';
import { LoginWithBrenzo } from './LoginWithBrenzo';

/** Lets a guest log in, or check out without an account, on a store's wide web page. */
export function GuestCheckoutDesktop() {
  const { value } = useTheme();
  return (
    <View style={styles.column}>
      <LoginWithBrenzo />
      <DashBorderLineWithText
        text={DISPLAY_COPIES.CONTINUE_AS_GUEST}
        borderColor={value['color-secondary-400']}
        type="solid"
      />
      <GuestCheckoutDeliveryForm canCollapse={false} Wrapper={Columns} />
    </View>
  );
}

const Columns = ({ content, footer }: { content: ReactNode; footer: ReactNode }) => (
  <>
    <Card style={styles.card}>{content}</Card>
    {footer}
  </>
);

const styles = StyleSheet.create({
  column: { gap: SpacingValue['space-medium'] },
  card: { gap: SpacingValue['space-x-large'], zIndex: 1 },
});
