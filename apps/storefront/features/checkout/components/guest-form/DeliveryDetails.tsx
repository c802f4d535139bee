import { useOnMount } from '@platform/useOnMount';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { SpacingValue } from '@storefront/design/theme/SpacingValue';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { VALID_PINCODE_LENGTH } from '@storefront/ui-kit/format/numbers';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { CHECKOUT_EVENTS } from '../../data/events';
import { AutoCompleteAddress } from './AutoCompleteAddress';
import { ExpansionPanel } from './ExpansionPanel';
import { GuestField } from './GuestField';
import type { GuestDetailsForm } from './useGuestDetailsForm';
import { useSectionFrame } from './useSectionFrame';

type Props = {
  form: GuestDetailsForm;
  canCollapse?: boolean;
  /** False in a sheet, which has its own title, and where the section is neither framed nor collapsible. */
  canShowHeader?: boolean;
  canAutoFocus?: boolean;
};

const { SHIPMENT_SEARCH, SHIPMENT_LINE_2, SHIPMENT_PINCODE } = CHECKOUT_EVENTS;

/** A guest's delivery address. */
export function DeliveryDetails({ form, canCollapse, canShowHeader = true, canAutoFocus = false }: Props) {
  const frame = useSectionFrame();
  const { storeId } = useStoreInfo();
  const label = useCartViewData(storeId)?.id ?? '-';

  useOnMount(() => {
    for (const category of [SHIPMENT_LINE_2, SHIPMENT_PINCODE, SHIPMENT_SEARCH])
      Analytics.impressionEvent({ category, label });
  });

  const fields = <Fields form={form} canAutoFocus={canAutoFocus} label={label} />;
  if (!canShowHeader) return fields;
  return (
    <ExpansionPanel
      title="Where should we deliver?"
      collapsed={false}
      canCollapse={canCollapse}
      style={[styles.section, frame]}
    >
      {fields}
    </ExpansionPanel>
  );
}

type FieldsProps = Pick<Props, 'form' | 'canAutoFocus'> & { label: string };

const onWeb = <Value,>(value: Value) => (isPlatform('web') ? value : undefined);

function Fields({ form, canAutoFocus, label }: FieldsProps) {
  const { details, errors, change, isLocated, choosePlace, completePlace } = form;
  const isDesktop = useIsDesktop();
  const address = useRef<TextInputInstance>(null);
  const landmark = useRef<TextInputInstance>(null);
  const pincode = useRef<TextInputInstance>(null);
  const city = useRef<TextInputInstance>(null);
  const state = useRef<TextInputInstance>(null);

  const goTo = (next: typeof address, category?: string) => ({
    returnKeyType: 'next' as const,
    submitBehavior: 'submit' as const,
    onSubmitEditing() {
      if (category) Analytics.clickEvent({ category, label });
      next.current?.focus();
    },
  });
  const third = isDesktop && styles.third;

  return (
    <View style={styles.fields}>
      <View style={styles.address}>
        <GuestField
          ref={address}
          name="address"
          testID="address"
          label={isLocated ? 'Complete Address' : 'Search for address'}
          value={details.address}
          onChangeText={change('address')}
          fault={errors.address}
          textContentType="fullStreetAddress"
          autoComplete="street-address"
          autoFocus={canAutoFocus}
          accessoryRight={<SvgIcon icon="Magnifier" width={20} height={20} />}
          {...goTo(landmark, SHIPMENT_SEARCH)}
        />
        <AutoCompleteAddress
          address={details.address}
          addressInputRef={address}
          handleAddress={choosePlace}
          handleDetails={completePlace}
        />
      </View>
      <GuestField
        ref={landmark}
        name="landmark"
        testID="landmark"
        label="Apartment, floor, etc (optional)"
        value={details.landmark}
        onChangeText={change('landmark')}
        fault={errors.landmark}
        textContentType="streetAddressLine2"
        autoComplete={onWeb('address-level3' as never)}
        {...goTo(pincode, SHIPMENT_LINE_2)}
      />
      <View style={[styles.fields, isDesktop && styles.row]}>
        <GuestField
          ref={pincode}
          name="postal-code"
          testID="pincode"
          label="Pincode"
          value={details.pincode}
          onChangeText={change('pincode')}
          fault={errors.pincode}
          textContentType="postalCode"
          autoComplete="postal-code"
          inputMode="numeric"
          keyboardType="number-pad"
          maxLength={VALID_PINCODE_LENGTH}
          style={third}
          {...goTo(city, SHIPMENT_PINCODE)}
        />
        <GuestField
          ref={city}
          name="city"
          testID="city"
          label="City"
          value={details.city}
          onChangeText={change('city')}
          fault={errors.city}
          textContentType="addressCity"
          autoComplete={onWeb('address-level2' as never)}
          spellCheck={false}
          style={third}
          {...goTo(state)}
        />
        <GuestField
          ref={state}
          name="state"
          testID="state"
          label="State"
          value={details.state}
          onChangeText={change('state')}
          fault={errors.state}
          textContentType="addressState"
          autoComplete={onWeb('address-level1' as never)}
          spellCheck={false}
          style={third}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Lets the suggestions cover the fields below.
  section: { zIndex: 1 },
  address: { zIndex: 1 },
  fields: { gap: SpacingValue['space-medium'] },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  third: { width: '30%' },
});
