import { Text } from '@storefront/design/text/Text';
import { COPIES } from '@storefront/features/account/login-sheet/copies';
import { SheetStep } from '@storefront/features/account/login-sheet/SheetStep';
import { validateGuestAddress } from '@storefront/features/account/login-sheet/validateGuestAddress';
import { ActionButton } from '@storefront/ui-kit/loaders/ActionButton';
import { DeliveryDetails } from '../guest-form/DeliveryDetails';
import type { GuestDetailsForm } from '../guest-form/useGuestDetailsForm';

type Props = { form: GuestDetailsForm; onClose: () => void; onPressCTA: () => void };

export function MWebAddressForm({ form, onClose, onPressCTA }: Props) {
  const submit = () => {
    const missing = validateGuestAddress(form.details);
    form.setErrors(missing);
    if (!Object.keys(missing).length) onPressCTA();
  };
  return (
    <SheetStep
      onClose={onClose}
      error={null}
      footer={
        <ActionButton size="large" disableElevation loading={form.loading} onPress={submit}>
          {COPIES.PROCEED}
        </ActionButton>
      }
    >
      <Text category="h4" weight="bold" color="highest" role="heading">
        {COPIES.WHERE_TO_DELIVER}
      </Text>
      <DeliveryDetails form={form} canShowHeader={false} canAutoFocus />
    </SheetStep>
  );
}
