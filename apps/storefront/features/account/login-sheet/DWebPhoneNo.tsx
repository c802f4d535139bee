import { Input } from '@storefront/design/controls/Input';
import { Stack } from '@storefront/design/layout/Stack';
import { Text } from '@storefront/design/text/Text';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { ContinueTo } from '../components/login/ContinueTo';
import { FailureText } from '../components/login/FailureText';
import { PHONE_NUMBER_LENGTH } from './constants';
import { COPIES } from './copies';

export type PhoneStep = {
  phoneNo: string;
  loading: boolean;
  /** The failure of the last try. */
  error: unknown;
  handlePhoneTextChange: (text: string) => void;
  clickHandler: () => void;
};

export const DWebPhoneNo = ({ phoneNo, loading, error, handlePhoneTextChange, clickHandler }: PhoneStep) => (
  <Stack spacing="space-x-large" style={{ padding: SpacingValue['space-x-large'] }}>
    <Text category="h4" weight="bold" role="heading">
      {COPIES.ALMOST_THERE}
    </Text>
    <ContinueTo />
    <Input
      placeholder="Phone Number"
      aria-label="Phone Number"
      keyboardType="number-pad"
      autoComplete="tel-national"
      value={phoneNo}
      onChangeText={handlePhoneTextChange}
    />
    <FailureText error={error} />
    <ActionButton
      size="large"
      disableElevation
      loading={loading}
      disabled={phoneNo.length !== PHONE_NUMBER_LENGTH}
      onPress={clickHandler}
    >
      {COPIES.CONTINUE}
    </ActionButton>
  </Stack>
);
