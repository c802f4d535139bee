import { CheckBox } from '@storefront/design/controls/CheckBox';
import { Input } from '@storefront/design/controls/Input';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { use, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ANALYTIC_CONSTANTS } from '../events';
import { CredentialContext } from './CredentialContext';
import { PHONE_NUMBER_LENGTH } from './constants';
import { COPIES } from './copies';
import type { PhoneStep } from './DWebPhoneNo';
import { KeyboardPersistActionButton } from './KeyboardPersistActionButton';
import { SheetStep } from './SheetStep';
import type { StepProps } from './stepProps';
import { useInputFocusHandler } from './useInputFocusHandler';

type Props = StepProps & PhoneStep & { showCommunicationCheckbox: boolean; canShowSeeWhy: boolean };

export function MWebPhoneNo({
  onClose,
  analyticsContext,
  phoneNo,
  loading,
  error,
  handlePhoneTextChange,
  clickHandler,
  showCommunicationCheckbox,
  canShowSeeWhy,
}: Props) {
  const { whatsappNotifEnabled, setWhatsappNotifEnabled, scrollToBottom } = use(CredentialContext);
  const { isFocused, handleInputFocus, handleInputBlur } = useInputFocusHandler();

  useEffect(() => {
    if (loading || isFocused) scrollToBottom();
  }, [loading, isFocused, scrollToBottom]);

  return (
    <SheetStep
      onClose={onClose}
      error={error}
      footer={
        <KeyboardPersistActionButton
          size="large"
          disableElevation
          loading={loading}
          disabled={phoneNo.length !== PHONE_NUMBER_LENGTH}
          onPress={clickHandler}
        >
          {showCommunicationCheckbox ? COPIES.PROCEED : COPIES.SEND_OTP}
        </KeyboardPersistActionButton>
      }
    >
      <View style={styles.heading}>
        <Text category="h4" weight="bold" color="highest" role="heading">
          {showCommunicationCheckbox ? COPIES.ALMOST_THERE : COPIES.ENTER_PHONE_NO}
        </Text>
        <Reason
          text={showCommunicationCheckbox ? COPIES.ENTER_PHONE_TO_CONTINUE : COPIES.REG_WITH_BRENZO}
          canShowWhy={canShowSeeWhy}
          analyticsContext={analyticsContext}
        />
      </View>
      <Input
        placeholder={COPIES.PHONE_NO_PLACEHOLDER}
        aria-label={COPIES.PHONE_NO_PLACEHOLDER}
        keyboardType="decimal-pad"
        autoComplete="tel-national"
        autoFocus
        value={phoneNo}
        onChangeText={handlePhoneTextChange}
        onFocus={handleInputFocus}
        onBlur={handleInputBlur}
      />
      {showCommunicationCheckbox && (
        <CheckBox checked={whatsappNotifEnabled} onChange={setWhatsappNotifEnabled}>
          {COPIES.REACH_OUT}
        </CheckBox>
      )}
    </SheetStep>
  );
}

type ReasonProps = Pick<StepProps, 'analyticsContext'> & { text: string; canShowWhy: boolean };

/** Why the number is needed, with more on request. */
function Reason({ text, canShowWhy, analyticsContext }: ReasonProps) {
  const { value } = useTheme();
  const [isOpen, setIsOpen] = useState(false);

  const toggle = () => {
    Analytics.clickEvent({
      category: ANALYTIC_CONSTANTS.ENTER_PHONE_NO_CHECK,
      context: analyticsContext,
    });
    setIsOpen(!isOpen);
  };

  return (
    <>
      <Text category="b1" color="medium">
        {text}
        {canShowWhy && ' '}
        {canShowWhy && (
          <Text category="b1" weight="bold" color="primary" role="link" onPress={toggle} style={styles.link}>
            {isOpen ? COPIES.HIDE : COPIES.SEE_WHY}
          </Text>
        )}
      </Text>
      {isOpen && (
        <View style={[styles.why, { backgroundColor: value['color-primary-25'] }]}>
          <Text category="b2">{COPIES.SEE_MORE}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  heading: { gap: SpacingValue['space-xx-small'] },
  link: { textDecorationLine: 'underline' },
  why: { marginTop: SpacingValue['space-x-small'], padding: SpacingValue['space-small'], borderRadius: 12 },
});
