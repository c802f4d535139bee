import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { useGetConfigInfo } from '@storefront/shell/config-info/SessionContext';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DashBorderLineWithText } from '../DashBorderLineWithText';
import { GuestCheckoutDeliveryForm } from '../GuestCheckoutDeliveryForm';
import { GuestCheckoutHeader } from '../GuestCheckoutHeader';
import { LoginWithBrenzo } from '../LoginWithBrenzo';
import { DISPLAY_COPIES } from './copies';
import { LoginBenefits } from './LoginBenefits';

/** Asks a guest where to deliver, and offers to log in instead. */
export const DeliveryInfoScreen = () => (
  <SafeAreaView edges={['bottom']} style={styles.screen}>
    <GuestCheckoutHeader />
    <GuestCheckoutDeliveryForm Wrapper={DeliveryInfoWrapper} />
  </SafeAreaView>
);

type WrapperProps = { content: ReactNode; footer: ReactNode };

function DeliveryInfoWrapper({ content, footer }: WrapperProps) {
  const { value } = useTheme();
  const isNewServicesEnabled = useGetConfigInfo()?.isNewServicesEnabled;
  const ground = isNewServicesEnabled
    ? { backgroundColor: value['color-basic-0'] }
    : { backgroundColor: value['color-background-secondary'], paddingTop: SpacingValue['space-large'] };

  return (
    <View style={[styles.page, ground]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        {isNewServicesEnabled ? <LoginBenefits /> : <LoginWithBrenzo />}
        <DashBorderLineWithText
          text={DISPLAY_COPIES.CONTINUE_AS_GUEST}
          borderColor={value['color-secondary-400']}
          type="solid"
        />
        {content}
      </ScrollView>
      {footer}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: {
    flex: 1,
    paddingHorizontal: SpacingValue['space-medium'],
    paddingBottom: SpacingValue['space-large'],
  },
  column: { gap: SpacingValue['space-large'], paddingBottom: 100 + SpacingValue['space-large'] },
});
