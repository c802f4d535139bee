import { Container } from '@storefront/design/layout/Container';
import type { ThemeColor } from '@storefront/design/theme/colorOf';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop, useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { IOScrollView } from '@storefront/ui-kit/viewport/IOScrollView';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PaymentFooter } from './footer/PaymentFooter';
import { GuestCheckoutDeliveryFee } from './GuestCheckoutDeliveryFee';

type Props = {
  backgroundColor?: ThemeColor;
  canShowGuestCheckoutDeliveryFee?: boolean;
  shouldShowPaymentFooter?: boolean;
  children: ReactNode;
};

/** The frame of the payment's screens. */
export function PaymentMainContainer({
  backgroundColor = 'color-background-secondary',
  canShowGuestCheckoutDeliveryFee = false,
  shouldShowPaymentFooter = false,
  children,
}: Props) {
  const theme = useTheme().value;
  const user = useUserInfo();
  const isDesktop = useIsDesktop();
  const isDesktopWeb = useIsDesktopWeb();
  const { bottom } = useSafeAreaInsets();
  const inset = Math.min(bottom, SpacingValue['space-large']);
  const hasInset = !isDesktop && !isPlatform('web') && !shouldShowPaymentFooter;
  const color = theme[backgroundColor];

  return (
    <View style={[styles.screen, { backgroundColor: color, paddingBottom: hasInset ? inset : 0 }]}>
      <IOScrollView
        showsVerticalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom: inset }]}
      >
        {canShowGuestCheckoutDeliveryFee && !user && <GuestCheckoutDeliveryFee />}
        <Container disableGutters style={[styles.page, isDesktopWeb && styles.large]}>
          {children}
        </Container>
      </IOScrollView>
      {shouldShowPaymentFooter && <PaymentFooter />}
    </View>
  );
}

const MARGIN = 2 * SpacingValue['space-x-large'];

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scroll: { flex: 1 },
  content: { flexGrow: 1 },
  page: { flexGrow: 1, marginBottom: MARGIN },
  large: { marginTop: MARGIN },
});
