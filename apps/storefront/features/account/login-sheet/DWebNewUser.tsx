import { Input } from '@storefront/design/controls/Input';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { AuthBody } from '../components/login/AuthBody';
import { AuthFooter } from '../components/login/AuthFooter';
import { AuthHeader } from '../components/login/AuthHeader';
import { TermsNote } from '../components/login/TermsNote';
import { NAME_REGEX } from './constants';
import { COPIES } from './copies';
import { EmailInput } from './HintedInput';

export type NewUserStep = {
  loading: boolean;
  /** The failure of the last try. */
  error: unknown;
  onPressCTA: (name: string, email: string) => void;
};

export function DWebNewUser({ phoneNo, loading, error, onPressCTA }: NewUserStep & { phoneNo: string }) {
  const [email, setEmail] = useState('');
  const [emailHint, setEmailHint] = useState<string>(COPIES.EMAIL_HINT_TEXT);
  const [name, setName] = useState('');
  const nameField = useRef<TextInputInstance>(null);

  const submit = () => {
    if (isValidEmail(email)) onPressCTA(name, email);
    else setEmailHint(COPIES.EMAIL_ERROR);
  };

  return (
    <>
      <AuthHeader title="Create Account" description={COPIES.CREATE_ACCOUNT_HEADER} />
      <AuthBody>
        <Input label="Phone number" size="large" value={phoneNo} disabled />
        <EmailInput
          placeholder={COPIES.EMAIL_PLACEHOLDER}
          aria-label="Email address"
          size="large"
          submitBehavior="submit"
          value={email}
          onChangeText={setEmail}
          onFocus={() => setEmailHint(COPIES.EMAIL_HINT_TEXT)}
          onSubmitEditing={() => nameField.current?.focus()}
          hint={emailHint}
          restingHint={COPIES.EMAIL_HINT_TEXT}
        />
        <Input
          ref={nameField}
          label="Name"
          size="large"
          autoComplete="name"
          spellCheck={false}
          value={name}
          onChangeText={text => setName(text.replace(NAME_REGEX, ' '))}
        />
        <TermsNote />
      </AuthBody>
      <AuthFooter error={error} loading={loading} disabled={!email || !name.trim()} onPress={submit}>
        {COPIES.VERIFY_DETAILS}
      </AuthFooter>
    </>
  );
}
