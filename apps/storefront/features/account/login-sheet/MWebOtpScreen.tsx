import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { StyleSheet, View } from 'react-native';
import { ResendCode } from '../components/login/ResendCode';
import { ANALYTIC_CONSTANTS } from '../events';
import { OTP_LENGTH } from './constants';
import { COPIES } from './copies';
import { KeyboardPersistActionButton } from './KeyboardPersistActionButton';
import { OTPInput } from './OTPInput';
import { SheetStep } from './SheetStep';
import type { StepProps } from './stepProps';

export type OtpEntry = {
  phoneNo: string;
  /** Shows another step of the sheet. */
  setScreen: (screen: string) => void;
  otp: string;
  handleOtpChange: (text: string) => void;
  loading: boolean;
  /** The failure of the last try. */
  error: unknown;
  clickHandler: (otp: string) => void;
  /** Seconds until another code can be requested. */
  secondsLeft: number;
  onResend: () => void;
};

type Props = StepProps &
  OtpEntry & {
    /** How often another code was requested. */
    resends: number;
    /** The code was accepted, even if a later request failed. */
    isVerified?: boolean;
  };

export function MWebOtpScreen({
  onClose,
  analyticsContext,
  phoneNo,
  setScreen,
  otp,
  handleOtpChange,
  loading,
  error,
  clickHandler,
  secondsLeft,
  onResend,
  resends,
  isVerified,
}: Props) {
  const editNumber = () => {
    Analytics.clickEvent({
      category: ANALYTIC_CONSTANTS.EDIT_PHONE_NO_CHECK,
      context: analyticsContext,
    });
    setScreen('PhoneNo');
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
          disabled={loading || otp.length !== OTP_LENGTH}
          onPress={() => clickHandler(otp)}
        >
          {COPIES.PROCEED}
        </KeyboardPersistActionButton>
      }
    >
      <View style={styles.heading}>
        <Text category="h4" weight="bold" color="highest" role="heading">
          {COPIES.ENTER_OTP}
        </Text>
        <Text category="b1">
          {`${COPIES.SEND_ON} `}
          <Text category="b1" weight="bold">
            {phoneNo}
          </Text>{' '}
          <Text
            category="b1"
            weight="medium"
            color="primary"
            role="link"
            onPress={editNumber}
            style={styles.link}
          >
            {COPIES.EDIT_NO}
          </Text>
        </Text>
      </View>
      <OTPInput key={resends} otpLength={OTP_LENGTH} onChange={handleOtpChange} />
      {!!error && !isVerified && <ResendCode secondsLeft={secondsLeft} onPress={onResend} />}
    </SheetStep>
  );
}

const styles = StyleSheet.create({
  heading: { gap: SpacingValue['space-xx-small'] },
  link: { textDecorationLine: 'underline' },
});
