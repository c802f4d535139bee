import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { VALID_MOBILE_NUMBER_LENGTH } from '@storefront/ui-kit/format/numbers';
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { ExpansionPanel } from './ExpansionPanel';
import { GuestField } from './GuestField';
import type { GuestDetailsForm } from './useGuestDetailsForm';
import { useSectionFrame } from './useSectionFrame';

type Props = { form: GuestDetailsForm; canCollapse?: boolean };

/** A guest's contact details. */
export function ContactDetails({ form, canCollapse }: Props) {
  const { details, errors, change } = form;
  const frame = useSectionFrame();
  const email = useRef<TextInputInstance>(null);
  const phone = useRef<TextInputInstance>(null);

  return (
    <ExpansionPanel title="How can we contact you" collapsed={false} canCollapse={canCollapse} style={frame}>
      <View style={styles.fields}>
        <GuestField
          name="name"
          testID="full-name"
          label="Full Name"
          value={details.fullName}
          onChangeText={change('fullName')}
          fault={errors.fullName}
          textContentType="name"
          autoComplete="name"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => email.current?.focus()}
        />
        <GuestField
          ref={email}
          name="email"
          testID="email-address"
          label="Email Address"
          hint="to share updates on this order"
          value={details.emailAddress}
          onChangeText={change('emailAddress')}
          fault={errors.emailAddress}
          textContentType="emailAddress"
          autoComplete="email"
          autoCapitalize="none"
          inputMode="email"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => phone.current?.focus()}
        />
        <GuestField
          ref={phone}
          name="phone"
          testID="phone-number"
          label="Phone Number"
          hint="may be used to assist delivery"
          value={details.phoneNumber}
          onChangeText={change('phoneNumber')}
          fault={errors.phoneNumber}
          textContentType="telephoneNumber"
          autoComplete="tel"
          inputMode="tel"
          maxLength={VALID_MOBILE_NUMBER_LENGTH}
        />
      </View>
    </ExpansionPanel>
  );
}

const styles = StyleSheet.create({ fields: { gap: SpacingValue['space-medium'] } });
