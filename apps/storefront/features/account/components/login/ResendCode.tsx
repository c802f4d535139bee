import { Text } from '@storefront/design/text/Text';
import { convertTimeInSecsToMinSecs } from '../../logic/login/convertTimeInSecsToMinSecs';
import { COPIES } from '../../login-sheet/copies';

type Props = { secondsLeft: number; onPress: () => void };

/** The time until another code can be requested, then the button for it. */
export const ResendCode = ({ secondsLeft, onPress }: Props) => (
  <Text category="b2">
    {COPIES.OTP_RETRY_QUESTION}
    {secondsLeft ? (
      <Text category="b2" weight="medium" color="color-positive-500">
        {COPIES.RESEND_IN}
        {convertTimeInSecsToMinSecs(secondsLeft)}
      </Text>
    ) : (
      <Text category="b2" weight="medium" color="color-positive-500" role="link" onPress={onPress}>
        {COPIES.RESEND}
      </Text>
    )}
  </Text>
);
