import { useOnMount } from '@platform/useOnMount';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { getUserAttributesApi, saveDorivUserDataApi } from '@storefront/features/account/data/userAttributes';
import { useSuspenseUser } from '@storefront/features/account/data/useSuspenseUser';
import { ANALYTIC_CONSTANTS } from '@storefront/features/account/events';
import { CredentialContext } from '@storefront/features/account/login-sheet/CredentialContext';
import type { StepProps } from '@storefront/features/account/login-sheet/stepProps';
import {
  useCartUpdateGuestDetails,
  useCartUpdateUserDetails,
} from '@storefront/features/cart/data/useCartUpdateDetails';
import { useCartViewData, useSelectedCartAddress } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { use, useState } from 'react';
import { stepAfterUserDetails } from '../../logic/signInSteps';
import { MWebUserDetails } from './MWebUserDetails';

/** "UserDetails": the shopper confirms or changes the order's recipient. */
export function UserDetails({ onClose, analyticsContext }: StepProps) {
  const flow = use(CredentialContext);
  const { isRegistered, createAccountCheck } = flow;
  const user = useSuspenseUser();
  const { storeId } = useStoreInfo();
  const { guestDetails } = useLocalCart(storeId);
  const isPhysical = useCartViewData(storeId)?.cartType === 'PHYSICAL';
  const hasAddress = useSelectedCartAddress(storeId) !== null;
  const [, updateUserDetails] = useCartUpdateUserDetails(storeId);
  const [, updateGuestDetails] = useCartUpdateGuestDetails(storeId);
  const [name, setName] = useState(flow.name || user?.name || '');
  const [email, setEmail] = useState(flow.email || user?.email || '');
  const category = ANALYTIC_CONSTANTS.VERIFY_DETAILS_HALF_CARD;

  useOnMount(() => {
    Analytics.impressionEvent({ category, context: analyticsContext });
    if (email || !user) return;
    getUserAttributesApi()
      // Keeps what the shopper has typed meanwhile.
      .then(({ userEmail = '' }) => setEmail(typed => typed || userEmail))
      .catch(Logger.recordError);
  });

  const [save, loading, error] = useRun(async (fullName: string, emailAddress: string) => {
    if (!createAccountCheck && !isRegistered) {
      await updateGuestDetails({ ...guestDetails, fullName, emailAddress, phoneNumber: flow.phoneNo });
      flow.setName(fullName);
      flow.setEmail(emailAddress);
      return onClose();
    }
    if (!flow.email) await saveDorivUserDataApi({ email: emailAddress });
    await updateUserDetails({ name: fullName, email: emailAddress });
    flow.setName(fullName);
    flow.setEmail(emailAddress);
    const next = stepAfterUserDetails({ isRegistered, isPhysical, hasAddress });
    flow.setScreen(next);
  });

  const proceed = (typedName: string, typedEmail: string) => {
    const edited = typedName !== flow.name || typedEmail !== flow.email;
    Analytics.clickEvent({ category, context: { ...analyticsContext, edited } });
    save(typedName, typedEmail);
  };
  return (
    <Display lt={ScreenSize.Medium}>
      <MWebUserDetails
        {...{ onClose, loading, error, name, email, setName, setEmail }}
        onPressCTA={proceed}
      />
    </Display>
  );
}
