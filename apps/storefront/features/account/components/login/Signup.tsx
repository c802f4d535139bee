import { useIsShown } from '@platform/useIsShown';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Input } from '@storefront/design/controls/Input';
import type { AuthRoutes } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import { removeSpaces } from '@storefront/ui-kit/forms/removeSpaces';
import { TextInputAccessoryRightError } from '@storefront/ui-kit/forms/TextInputAccessoryRightError';
import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { AuthService } from '../../data/AuthAPIService';
import { ACCOUNT_EVENTS } from '../../events';
import { COPIES } from '../../login-sheet/copies';
import { AuthBody } from './AuthBody';
import { AuthFooter } from './AuthFooter';
import { AuthHeader } from './AuthHeader';
import { AuthScreenContainer } from './AuthScreenContainer';
import { TermsNote } from './TermsNote';

/** Opens an account for a new number. */
export function Signup({ navigation, route }: NativeStackScreenProps<AuthRoutes, 'Signup'>) {
  const { phoneNumber } = route.params;
  const [email, setEmail] = useState('');
  const [emailHint, setEmailHint] = useState('');
  const [name, setName] = useState('');
  const nameField = useRef<TextInputInstance>(null);
  const isShown = useIsShown();

  const [signUp, isBusy, failure] = useRun(async () => {
    await AuthService.signup({ mobile: phoneNumber, email, name });
    if (!isShown()) return;
    Analytics.clickEvent({ category: ACCOUNT_EVENTS.SIGNUP });
    navigation.navigate('VerifyOtp', { ...route.params, ardEventCategory: 'signup-verifyotp-btn' });
  });

  const submit = () => {
    if (isValidEmail(email)) signUp();
    else setEmailHint(COPIES.EMAIL_ERROR);
  };

  return (
    <AuthScreenContainer>
      <AuthHeader
        title="Create Account"
        description={COPIES.CREATE_ACCOUNT_HEADER}
        onBack={() => navigation.isFocused() && navigation.goBack()}
      />
      <AuthBody>
        <Input label="Phone number" value={phoneNumber} disabled size="large" />
        <Input
          label="Email address"
          size="large"
          keyboardType="email-address"
          returnKeyType="next"
          submitBehavior="submit"
          autoComplete="email"
          autoCorrect={false}
          autoCapitalize="none"
          spellCheck={false}
          value={email}
          onChangeText={text => setEmail(removeSpaces(text))}
          onFocus={() => setEmailHint('')}
          onSubmitEditing={() => nameField.current?.focus()}
          error={!!emailHint}
          hint={emailHint}
          accessoryRight={!!emailHint && <TextInputAccessoryRightError />}
        />
        <Input
          ref={nameField}
          label="Name"
          size="large"
          autoComplete="name"
          spellCheck={false}
          value={name}
          onChangeText={setName}
        />
        <TermsNote />
      </AuthBody>
      <AuthFooter error={failure} loading={isBusy} disabled={!email || !name.trim()} onPress={submit}>
        {COPIES.VERIFY_DETAILS}
      </AuthFooter>
    </AuthScreenContainer>
  );
}
