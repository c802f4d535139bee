import { Text } from '@storefront/design/text/Text';
import { AuthBody } from '../components/login/AuthBody';
import { AuthFooter } from '../components/login/AuthFooter';
import { AuthHeader } from '../components/login/AuthHeader';
import { CodeField } from '../components/login/CodeField';
import { ResendCode } from '../components/login/ResendCode';
import { OTP_LENGTH } from './constants';
import { COPIES } from './copies';
import type { OtpEntry } from './MWebOtpScreen';

export const DWebOtpScreen = ({
  phoneNo,
  setScreen,
  otp,
  handleOtpChange,
  loading,
  error,
  clickHandler,
  secondsLeft,
  onResend,
}: OtpEntry) => (
  <>
    <AuthHeader
      title={COPIES.OTP_SCREEN_HEADER_TITLE}
      description={COPIES.OTP_SCREEN_HEADER_DESC}
      onBack={() => setScreen('PhoneNo')}
    />
    <AuthBody>
      <Text category="h4" weight="bold">
        {COPIES.ENTER_OTP_TEXT}
      </Text>
      <Text category="b1">
        {`${COPIES.SENT_TO} `}
        <Text category="b1" weight="bold">
          {phoneNo}
        </Text>
        .
      </Text>
      <CodeField code={otp} onChangeText={handleOtpChange} />
      <ResendCode secondsLeft={secondsLeft} onPress={onResend} />
    </AuthBody>
    <AuthFooter
      error={error}
      loading={loading}
      disabled={otp.length !== OTP_LENGTH}
      onPress={() => clickHandler(otp)}
    >
      {COPIES.CONFIRM_AND_PROCEED}
    </AuthFooter>
  </>
);
