import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Text } from '@storefront/design/text/Text';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { use } from 'react';
import { ACCOUNT_EVENTS } from '../../events';
import { useLoginViaOtp } from '../../logic/login/useLoginViaOtp';
import { OTP_LENGTH } from '../../login-sheet/constants';
import { COPIES } from '../../login-sheet/copies';
import { useOtpStep } from '../../login-sheet/useOtpStep';
import { AuthBody } from './AuthBody';
import { AuthContext } from './AuthContext';
import { AuthFooter } from './AuthFooter';
import { AuthHeader } from './AuthHeader';
import { AuthScreenContainer } from './AuthScreenContainer';
import { CodeField } from './CodeField';
import { ResendCode } from './ResendCode';

/** Asks for the code that was sent to the number, and signs the shopper in with it. */
export function VerifyOtp({ navigation, route }: NativeStackScreenProps<AuthRoutes, 'VerifyOtp'>) {
  const { phoneNumber, ardEventCategory = ACCOUNT_EVENTS.VERIFY_OTP } = route.params;
  const { exit } = use(AuthContext);
  const login = useLoginViaOtp();

  const step = useOtpStep(phoneNumber, async otp => {
    await login(otp);
    Analytics.clickEvent({ category: ardEventCategory });
    exit();
  });

  return (
    <AuthScreenContainer>
      <AuthHeader
        title={COPIES.OTP_SCREEN_HEADER_TITLE}
        description={COPIES.OTP_SCREEN_HEADER_DESC}
        onBack={() => navigation.isFocused() && navigation.goBack()}
      />
      <AuthBody>
        <Text category="h4" weight="bold">
          {COPIES.ENTER_OTP_TEXT}
        </Text>
        <Text category="b1" weight="medium">{`${COPIES.SENT_TO} ${phoneNumber}.`}</Text>
        <CodeField code={step.otp} onChangeText={step.typeOtp} />
        <ResendCode secondsLeft={step.secondsLeft} onPress={step.resend} />
      </AuthBody>
      <AuthFooter
        error={step.failure}
        loading={step.isConfirming}
        disabled={step.otp.length !== OTP_LENGTH}
        onPress={() => step.confirm(step.otp)}
      >
        {COPIES.CONFIRM_AND_PROCEED}
      </AuthFooter>
    </AuthScreenContainer>
  );
}
