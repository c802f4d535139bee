import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CredentialContext } from './CredentialContext';
import { NAME_REGEX } from './constants';
import { COPIES } from './copies';
import type { NewUserStep } from './DWebNewUser';
import { EmailInput, HintedInput } from './HintedInput';
import { KeyboardPersistActionButton } from './KeyboardPersistActionButton';
import { SheetStep } from './SheetStep';
import { useInputFocusHandler } from './useInputFocusHandler';

type Props = NewUserStep & { onClose: () => void; showConsentCheckbox: boolean; ctaText?: string };

export function MWebNewUser({
  onClose,
  loading,
  error,
  onPressCTA,
  showConsentCheckbox,
  ctaText = COPIES.CREATE_ACCOUNT_BTN,
}: Props) {
  const { value } = useTheme();
  const credentials = use(CredentialContext);
  const { createAccountCheck, setCreateAccountCheck, scrollToBottom } = credentials;
  const [name, setName] = useState(credentials.name);
  const [nameHint, setNameHint] = useState('');
  const [email, setEmail] = useState(credentials.email);
  const [emailHint, setEmailHint] = useState<string>(COPIES.EMAIL_HINT_TEXT);
  const { isFocused, handleInputFocus, handleInputBlur } = useInputFocusHandler();

  useEffect(() => {
    if (isFocused) scrollToBottom();
  }, [isFocused, scrollToBottom]);

  const submit = () => {
    if (!isValidEmail(email)) setEmailHint(COPIES.EMAIL_ERROR);
    else if (!name.trim()) setNameHint(COPIES.NAME_ERROR);
    else onPressCTA(name, email);
  };

  return (
    <SheetStep
      onClose={onClose}
      error={error}
      footerStyle={
        showConsentCheckbox && [
          styles.consent,
          { backgroundColor: value['color-basic-alpha-5'], marginTop: error ? 0 : 20 },
        ]
      }
      footer={
        <>
          {showConsentCheckbox && (
            <CheckBox checked={createAccountCheck} onChange={setCreateAccountCheck}>
              {COPIES.CREATE_BRENZO_ACCOUNT}
            </CheckBox>
          )}
          <KeyboardPersistActionButton
            size="large"
            disableElevation
            loading={loading}
            disabled={loading || !email || !name.trim()}
            onPress={submit}
          >
            {ctaText}
          </KeyboardPersistActionButton>
        </>
      }
    >
      <View style={styles.heading}>
        <Text category="h4" weight="bold" color="highest" role="heading">
          {COPIES.NEW_USER}
        </Text>
        <Text category="b1" color="color-basic-45">
          {COPIES.CREATE_ACCOUNT}
        </Text>
      </View>
      <HintedInput
        label="Name"
        size="large"
        autoComplete="name"
        spellCheck={false}
        autoFocus
        value={name}
        onChangeText={text => setName(text.replace(NAME_REGEX, ' '))}
        onFocus={() => {
          handleInputFocus();
          setNameHint('');
        }}
        onBlur={handleInputBlur}
        hint={nameHint}
      />
      <EmailInput
        placeholder={COPIES.EMAIL_PLACEHOLDER}
        aria-label="Email address"
        size="large"
        value={email}
        onChangeText={setEmail}
        onFocus={() => {
          handleInputFocus();
          setEmailHint(COPIES.EMAIL_HINT_TEXT);
        }}
        onBlur={handleInputBlur}
        hint={emailHint}
        restingHint={COPIES.EMAIL_HINT_TEXT}
      />
    </SheetStep>
  );
}

const styles = StyleSheet.create({
  heading: { gap: SpacingValue['space-xx-small'] },
  consent: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
});
