import { Button } from '@storefront/design/controls/Button';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Modal } from '@storefront/design/overlays/Modal';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { VALID_PINCODE_LENGTH } from '@storefront/ui-kit/format/numbers';
import { FormInput } from '@storefront/ui-kit/forms/FormInput';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PINCODE_FORM_CONSTS } from './copies';
import { useStoreInfo } from './data/StoreContext';
import { KeyboardAwareBottomModal } from './delivery/KeyboardAwareBottomModal';
import { SF_ANALYTICS_EVENT_NAMES } from './events';

type Submit = { handlePincodeSubmit: (pincode: string) => void };
type Props = Submit & { canOpen: boolean; setOpen: (open: boolean) => void };

/** Asks a guest for the delivery pincode. Mount it when it opens, as it must begin empty. */
export function PincodeForm({ canOpen, setOpen, handlePincodeSubmit }: Props) {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const isDesktop = useIsDesktop();

  useEffect(() => {
    Analytics.impressionEvent({
      category: SF_ANALYTICS_EVENT_NAMES.ENTER_PINCODE,
      context: { store_id: storeId },
    });
  }, [storeId]);

  if (isDesktop) {
    return (
      <Modal
        showModal={canOpen}
        setShowModal={setOpen}
        dismissOnPressingBackdrop
        modalStyles={{ modalBodyStyle: styles.dialog }}
        component={
          <>
            <View style={styles.header}>
              <View style={[styles.tile, { backgroundColor: value['color-primary-25'] }]}>
                <SvgIcon icon="Location" width={20} height={20} color="color-primary" />
              </View>
              <View>
                <Text category="h4" weight="bold" accessibilityRole="header">
                  {PINCODE_FORM_CONSTS.HEADER_TTTLE}
                </Text>
                <Text category="b2" color="color-basic-60">
                  {PINCODE_FORM_CONSTS.HEADER_DESCRIPTION}
                </Text>
              </View>
            </View>
            <FormBody handlePincodeSubmit={handlePincodeSubmit} />
          </>
        }
      />
    );
  }
  return (
    <KeyboardAwareBottomModal
      showModal={canOpen}
      setShowModal={setOpen}
      dismissOnPressingBackdrop
      keyboardAwareProps={KEYBOARD_OFFSETS}
      modalStyles={{ modalBodyStyle: styles.sheet }}
      component={
        <>
          <View style={styles.bar}>
            <Text category="h5" weight="bold" accessibilityRole="header" style={styles.title}>
              {PINCODE_FORM_CONSTS.SMALL_SCREEN_TITLE}
            </Text>
            {isPlatform('web') && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Close"
                hitSlop={16}
                onPress={() => setOpen(false)}
              >
                <SvgIcon icon="Close" width={16} height={16} />
              </Pressable>
            )}
          </View>
          <FormBody handlePincodeSubmit={handlePincodeSubmit} />
        </>
      }
    />
  );
}

const KEYBOARD_OFFSETS = { iosOffset: -100 };
const VALID_PINCODE = /^[1-9]\d{5}$/;

function FormBody({ handlePincodeSubmit }: Submit) {
  const { value } = useTheme();
  const { storeId } = useStoreInfo();
  const isDesktop = useIsDesktop();
  const [pincode, setPincode] = useState<string>();
  const isValid = VALID_PINCODE.test(pincode ?? '');
  const hint = pincode === undefined || isValid ? '' : PINCODE_FORM_CONSTS.INVALID_PINCODE_ERROR;
  const color = value[hint ? 'color-critical-200' : 'color-positive'];

  const submit = () => {
    if (!pincode) return;
    Analytics.clickEvent({
      category: SF_ANALYTICS_EVENT_NAMES.PINCODE_APPLY,
      context: { store_id: storeId, pincode },
    });
    handlePincodeSubmit(pincode);
  };

  return (
    <View style={!isDesktop && styles.body}>
      <FormInput
        name="pincode"
        label={PINCODE_FORM_CONSTS.ADDRESS_INPUT_LABEL}
        isNumeric
        keyboardType="number-pad"
        autoFocus
        value={pincode ?? ''}
        onChangeText={text => text.length <= VALID_PINCODE_LENGTH && setPincode(text)}
        hint={hint}
        style={{ borderColor: color }}
        inputLabelStyle={{ color }}
        hintContainerStyle={{ backgroundColor: value['color-critical-light'] }}
        hintTextStyle={{ color: value['color-critical'] }}
      />
      <Button
        disabled={!isValid}
        disableElevation
        color="positive"
        onPress={submit}
        // Reserves room for the hint, so that the button keeps its place.
        style={[
          { marginTop: isDesktop ? 28 : hint ? 6 : 32 },
          !isValid && { backgroundColor: value['color-basic-45'] },
        ]}
      >
        {PINCODE_FORM_CONSTS.APPLY_BTN}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  dialog: { width: 300, maxWidth: 300 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 20 },
  tile: { padding: 10, borderRadius: 8 },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56, paddingHorizontal: 16 },
  title: { flex: 1 },
  body: { paddingHorizontal: 16 },
});
