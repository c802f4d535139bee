import { useIsRead } from '@platform/useIsRead';
import { useOnMount } from '@platform/useOnMount';
import { useNavigation } from '@react-navigation/native';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { ANALYTIC_CONSTANTS } from '@storefront/features/account/events';
import { CredentialContext } from '@storefront/features/account/login-sheet/CredentialContext';
import type { StepProps } from '@storefront/features/account/login-sheet/stepProps';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { StorefrontNavigation } from '@storefront/navigation/routes';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { ZERO_PRICE } from '@storefront/shell/constants/common';
import { use, useEffect, useState } from 'react';
import { useCreateAndConfirmFreeOrder } from '../../data/useCreateAndConfirmFreeOrder';
import { useGuestDetailsForm } from '../guest-form/useGuestDetailsForm';
import { MWebAddressForm } from './MWebAddressForm';

/** "GuestAdressForm": asks a guest whose contact details are known for the delivery address. */
export function GuestAddressForm({ onClose, analyticsContext }: StepProps) {
  const navigation = useNavigation<StorefrontNavigation>();
  const { name, email, phoneNo, scrollToBottom } = use(CredentialContext);
  const { storeId } = useStoreInfo();
  const cart = useCartViewData(storeId);
  const [isFree] = useState((cart?.bill?.finalBillTotal ?? ZERO_PRICE) === ZERO_PRICE);
  const isRead = useIsRead();
  const { createConfirmFreeOrder } = useCreateAndConfirmFreeOrder(navigation);
  const form = useGuestDetailsForm({
    contact: { fullName: name, emailAddress: email, phoneNumber: phoneNo },
    tellsFailureLater: true,
    onAccepted(details) {
      onClose();
      if (isFree) createConfirmFreeOrder(details);
    },
  });

  useOnMount(() =>
    Analytics.impressionEvent({
      category: ANALYTIC_CONSTANTS.ENTER_OTP_HALF_CARD,
      context: analyticsContext,
    }),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: with each change the sheet may grow
  useEffect(() => scrollToBottom(), [form.details, scrollToBottom]);

  const submit = () => {
    if (isFree && !isRead()) return;
    Analytics.clickEvent({ category: ANALYTIC_CONSTANTS.GUEST_ADDRESS_HALF_CARD, context: analyticsContext });
    form.submit();
  };
  return (
    <Display lt={ScreenSize.Medium}>
      <MWebAddressForm form={form} onClose={onClose} onPressCTA={submit} />
    </Display>
  );
}
