import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { isValidEmail } from '@storefront/ui-kit/forms/REGEX';
import { type ComponentProps, type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CredentialContext } from './CredentialContext';
import { NAME_REGEX } from './constants';
import { COPIES } from './copies';
import type { NewUserStep } from './DWebNewUser';
import { EmailInput, HintedInput } from './HintedInput';
import { KeyboardPersistActionButton } from './KeyboardPersistActionButton';
import { SheetStep } from './SheetStep';

type Props = NewUserStep &
  Pick<ComponentProps<typeof SheetStep>, 'onClose' | 'footerStyle'> & {
    title: string;
    text: string;
    name: string;
    setName: (name: string) => void;
    email: string;
    setEmail: (email: string) => void;
    ctaText: string;
    /** Stands above the button. */
    consent?: ReactNode;
  };

/** The step on a phone that asks who the shopper is. */
export function NameAndEmailStep({
  onClose,
  footerStyle,
  loading,
  error,
  title,
  text,
  name,
  setName,
  email,
  setEmail,
  ctaText,
  consent,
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
      footerStyle={footerStyle}
      footer={
        <>
          {consent}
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
          {title}
        </Text>
        <Text category="b1" color="color-basic-45">
          {text}
        </Text>
      </View>
      <HintedInput
        label="Name"
        size="large"
        autoComplete="name"
        spellCheck={false}
        autoFocus
        value={name}
        onChangeText={typed => setName(typed.replace(NAME_REGEX, ' '))}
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
