import { Text } from '@storefront/design/text/Text';
import { VALID_PINCODE_LENGTH } from '@storefront/ui-kit/format/numbers';
import { FormContext } from '@storefront/ui-kit/forms/FormContext';
import { FormInput } from '@storefront/ui-kit/forms/FormInput';
import { type ComponentProps, useContext, useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { ADDRESS_FORM_CONSTS } from './constants';
import type { Fields } from './useBtnState';

const { INSTRUCTIONS_INPUT, SAVE_ADDRESS_INPUT } = ADDRESS_FORM_CONSTS;
/** The server's error for this field shows beside it. */
export const ADDRESS_NAME_FIELD = 'tag';

type Props = {
  fields: Fields;
  onChange: (field: keyof Fields, text: string) => void;
  pinCodeError: boolean;
};

export function InputArea({ fields, onChange, pinCodeError }: Props) {
  const { getErrorForField, removeErrorForField } = useContext(FormContext);
  const landmark = useRef<TextInputInstance>(null);
  const city = useRef<TextInputInstance>(null);
  const state = useRef<TextInputInstance>(null);
  const pincode = useRef<TextInputInstance>(null);
  const name = useRef<TextInputInstance>(null);
  const refusal = getErrorForField(ADDRESS_NAME_FIELD);

  const field = (key: keyof Fields, next?: typeof name): Partial<ComponentProps<typeof FormInput>> => ({
    value: fields[key],
    onChangeText: text => onChange(key, text),
    spellCheck: key === 'postalCode',
    // Keeps the keyboard open while the next field takes the focus.
    ...(next && { submitBehavior: 'submit', onSubmitEditing: () => next.current?.focus() }),
  });

  return (
    <>
      <View style={styles.fields}>
        <FormInput
          {...field('address', landmark)}
          name="complete-address"
          testID="complete-address"
          label={ADDRESS_FORM_CONSTS.ADDRESS_INPUT_LABEL}
          textContentType="fullStreetAddress"
          autoComplete="street-address"
          returnKeyType="done"
          multiline
          textStyle={styles.tall}
        />
        <FormInput
          {...field('landmark', city)}
          ref={landmark}
          name="landmark"
          testID="landmark"
          label={ADDRESS_FORM_CONSTS.LANDMARK_INPUT_LABEL}
          textContentType="location"
        />
        <FormInput
          {...field('city', state)}
          ref={city}
          name="city"
          testID="city"
          label={ADDRESS_FORM_CONSTS.CITY_INPUT_LABEL}
          textContentType="addressCity"
          autoComplete="postal-address-locality"
        />
        <FormInput
          {...field('state', pincode)}
          ref={state}
          name="state"
          testID="state"
          label={ADDRESS_FORM_CONSTS.STATE_INPUT_LABEL}
          textContentType="addressState"
          autoComplete="postal-address-region"
        />
        <FormInput
          {...field('postalCode')}
          ref={pincode}
          name="pincode"
          testID="pincode"
          label={ADDRESS_FORM_CONSTS.PINCODE_LABEL}
          keyboardType="number-pad"
          maxLength={VALID_PINCODE_LENGTH}
          textContentType="postalCode"
          autoComplete="postal-code"
          error={pinCodeError}
          hint={pinCodeError ? ADDRESS_FORM_CONSTS.PINCODE_INVALID_MSG : undefined}
        />
        <FormInput
          {...field('instructions', name)}
          name="location-instructions"
          testID="instructions"
          label={INSTRUCTIONS_INPUT.LABEL}
          maxLength={INSTRUCTIONS_INPUT.MAX_LENGTH}
          multiline
          textStyle={styles.tall}
        />
      </View>
      <Text weight="bold">{ADDRESS_FORM_CONSTS.SAVE_ADDRESS_AS_TITLE}</Text>
      <FormInput
        {...field('annotation')}
        ref={name}
        name={ADDRESS_NAME_FIELD}
        testID="address-label"
        label={SAVE_ADDRESS_INPUT.LABEL}
        placeholder={ADDRESS_FORM_CONSTS.ADDRESS_NAME_INPUT_PLACEHOLDER}
        textContentType="name"
        maxLength={SAVE_ADDRESS_INPUT.MAX_LENGTH}
        showCounter={Boolean(fields.annotation)}
        error={Boolean(refusal) || fields.annotation.length > SAVE_ADDRESS_INPUT.MAX_LENGTH}
        hint={refusal}
        removeError={removeErrorForField}
      />
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 }, tall: { minHeight: 60 } });
