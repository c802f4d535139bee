import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { CredentialContext } from '@storefront/features/account/login-sheet/CredentialContext';
import { NAME_REGEX } from '@storefront/features/account/login-sheet/constants';
import { COPIES } from '@storefront/features/account/login-sheet/copies';
import { EmailInput, HintedInput } from '@storefront/features/account/login-sheet/HintedInput';
import { KeyboardPersistActionButton } from '@storefront/features/account/login-sheet/KeyboardPersistActionButton';
import { SheetStep } from '@storefront/features/account/login-sheet/SheetStep';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  onClose: () => void;
  loading: boolean;
  /** What went wrong with the last try. */
  error: unknown;
  name: string;
  email: string;
  setName: (name: string) => void;
  setEmail: (email: string) => void;
  onPressCTA: (name: string, email: string) => void;
};

export function MWebUserDetails({
  onClose,
  loading,
  error,
  name,
  email,
  setName,
  setEmail,
  onPressCTA,
}: Props) {
  const { scrollToBottom } = use(CredentialContext);
  const [nameHint, setNameHint] = useState('');
  const [emailHint, setEmailHint] = useState<string>(COPIES.EMAIL_HINT_TEXT);

  const submit = () => {
    if (!isValidEmail(email)) setEmailHint(COPIES.EMAIL_ERROR);
    else if (!name.trim()) setNameHint(COPIES.NAME_ERROR);
    else onPressCTA(name, email);
  };

  return (
    <SheetStep
      onClose={onClose}
      error={error}
      footer={
        <KeyboardPersistActionButton
          size="large"
          disableElevation
          loading={loading}
          disabled={loading || !email || !name.trim()}
          onPress={submit}
        >
          {COPIES.PROCEED}
        </KeyboardPersistActionButton>
      }
    >
      <View style={styles.heading}>
        <Text category="h4" weight="bold" color="highest" role="heading">
          {COPIES.VERIFY_YOUR_DETAILS}
        </Text>
        <Text category="b1" color="color-basic-45">
          {COPIES.FEEL_FREE_EDIT}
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
          scrollToBottom();
          setNameHint('');
        }}
        hint={nameHint}
      />
      <EmailInput
        placeholder={COPIES.EMAIL_PLACEHOLDER}
        aria-label="Email address"
        size="large"
        value={email}
        onChangeText={setEmail}
        onFocus={() => {
          scrollToBottom();
          setEmailHint(COPIES.EMAIL_HINT_TEXT);
        }}
        hint={emailHint}
        restingHint={COPIES.EMAIL_HINT_TEXT}
      />
    </SheetStep>
  );
}

const styles = StyleSheet.create({ heading: { gap: SpacingValue['space-xx-small'] } });
