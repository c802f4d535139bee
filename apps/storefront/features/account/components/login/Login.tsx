import { useIsShown } from '@platform/useIsShown';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Input } from '@storefront/design/controls/Input';
import { Text } from '@storefront/design/text/Text';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { enterDigits } from '@storefront/ui-kit/forms/enterDigits';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { use, useState } from 'react';
import { AuthService } from '../../data/AuthAPIService';
import { ACCOUNT_EVENTS } from '../../events';
import { PHONE_NUMBER_LENGTH } from '../../login-sheet/constants';
import { COPIES } from '../../login-sheet/copies';
import { AuthBody } from './AuthBody';
import { AuthContext } from './AuthContext';
import { AuthHeader } from './AuthHeader';
import { AuthScreenContainer } from './AuthScreenContainer';
import { ContinueTo } from './ContinueTo';
import { FailureText } from './FailureText';

/** Asks for the number and whether it has an account. */
export function Login({ navigation, route }: NativeStackScreenProps<AuthRoutes, 'Login'>) {
  const { exit, fullscreen } = use(AuthContext);
  const [phoneNumber, setPhoneNumber] = useState('');
  const isShown = useIsShown();

  const [proceed, isBusy, failure] = useRun(async () => {
    const account = await AuthService.fetchMobileNumberInfo(phoneNumber);
    if (!isShown()) return;
    Analytics.clickEvent({ category: ACCOUNT_EVENTS.LOGIN });
    if (!account) throw new Error(GENERIC_ERROR_MESSAGE);
    const step = { ...route.params, phoneNumber };
    if (account.registered) {
      navigation.navigate('VerifyOtp', { ...step, ardEventCategory: 'login-continue-verify-btn' });
    } else {
      navigation.navigate('Signup', step);
    }
  });

  return (
    <AuthScreenContainer>
      {fullscreen && <AuthHeader title="Login" onBack={exit} />}
      <AuthBody>
        <Text category="h4" weight="bold">
          {COPIES.ALMOST_THERE}
        </Text>
        <ContinueTo />
        <Input
          placeholder="Phone Number"
          aria-label="Phone Number"
          keyboardType="number-pad"
          autoComplete="tel-national"
          value={phoneNumber}
          onChangeText={text => setPhoneNumber(enterDigits(text, phoneNumber, PHONE_NUMBER_LENGTH))}
        />
        <FailureText error={failure} />
        <ActionButton
          size="large"
          disableElevation
          loading={isBusy}
          disabled={isBusy || phoneNumber.length !== PHONE_NUMBER_LENGTH}
          onPress={proceed}
        >
          {COPIES.CONTINUE}
        </ActionButton>
      </AuthBody>
    </AuthScreenContainer>
  );
}
