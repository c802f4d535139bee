import { CheckBox } from '@storefront/design/controls/CheckBox';
import { useTheme } from '@storefront/design/theme/useTheme';
import { use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CredentialContext } from './CredentialContext';
import { COPIES } from './copies';
import type { NewUserStep } from './DWebNewUser';
import { NameAndEmailStep } from './NameAndEmailStep';

type Props = NewUserStep & { onClose: () => void; showConsentCheckbox: boolean; ctaText?: string };

export function MWebNewUser({ showConsentCheckbox, ctaText = COPIES.CREATE_ACCOUNT_BTN, ...step }: Props) {
  const { value } = useTheme();
  const { createAccountCheck, setCreateAccountCheck, ...known } = use(CredentialContext);
  const [name, setName] = useState(known.name);
  const [email, setEmail] = useState(known.email);

  return (
    <NameAndEmailStep
      {...step}
      {...{ name, setName, email, setEmail, ctaText }}
      title={COPIES.NEW_USER}
      text={COPIES.CREATE_ACCOUNT}
      footerStyle={
        showConsentCheckbox && [
          styles.consent,
          { backgroundColor: value['color-basic-alpha-5'], marginTop: step.error ? 0 : 20 },
        ]
      }
      consent={
        showConsentCheckbox && (
          <CheckBox checked={createAccountCheck} onChange={setCreateAccountCheck}>
            {COPIES.CREATE_BRENZO_ACCOUNT}
          </CheckBox>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ consent: { borderTopLeftRadius: 16, borderTopRightRadius: 16 } });
