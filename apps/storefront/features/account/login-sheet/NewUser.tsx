import { useOnMount } from '@platform/useOnMount';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import {
  useCartUpdateGuestDetails,
  useCartUpdateUserDetails,
} from '@storefront/features/cart/data/useCartUpdateDetails';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { use } from 'react';
import { AuthService } from '../data/AuthAPIService';
import { setBookmarkMeta } from '../data/bookmarkMeta';
import { ANALYTIC_CONSTANTS } from '../events';
import { useOnReloadWeb } from '../logic/login/useOnReloadWeb';
import { CredentialContext } from './CredentialContext';
import { DWebNewUser } from './DWebNewUser';
import { MWebNewUser } from './MWebNewUser';
import type { StepProps } from './stepProps';

type Props = StepProps & {
  /** Called after the sign-up; without it, a store's web page loads anew. */
  onSignupSuccess?: () => void;
  /** Has the store tell the shopper that it is saved. */
  handleBookmark?: boolean;
  /** Lets the shopper choose to go on as a guest. */
  showConsentCheckbox?: boolean;
  ctaText?: string;
};

const RELOAD_DELAY = 1000;

/** "NewUser": puts a new shopper's name and address on the store's cart, and opens an account. */
export function NewUser({
  onClose,
  analyticsContext,
  onSignupSuccess,
  handleBookmark = true,
  showConsentCheckbox = false,
  ctaText,
}: Props) {
  const { phoneNo, isRegistered, createAccountCheck, setName, setEmail } = use(CredentialContext);
  const { storeId, slug } = useStoreInfo();
  const { guestDetails } = useLocalCart(storeId);
  const [, updateUserDetails] = useCartUpdateUserDetails(storeId);
  const [, updateGuestDetails] = useCartUpdateGuestDetails(storeId);
  const { onReload } = useOnReloadWeb();
  const category = ANALYTIC_CONSTANTS.CREATE_ACCOUNT_HALF_CARD;

  useOnMount(() => Analytics.impressionEvent({ category, context: analyticsContext }));

  const [onPressCTA, loading, error] = useRun(async (name: string, email: string) => {
    setName(name);
    setEmail(email);
    if (createAccountCheck) await updateUserDetails({ name, email });
    else {
      await updateGuestDetails({
        ...guestDetails,
        fullName: name,
        phoneNumber: phoneNo,
        emailAddress: email,
      });
    }
    Analytics.clickEvent({
      category,
      context: { ...analyticsContext, openBrenzoAccount: createAccountCheck },
    });

    const isNewAccount = createAccountCheck && !isRegistered;
    if (isNewAccount) await AuthService.signup({ mobile: phoneNo, email, name });
    if (handleBookmark) await setBookmarkMeta(true);
    if (onSignupSuccess) onSignupSuccess();
    else if (isNewAccount) {
      // The step stays busy during the pause, so that nobody signs up twice.
      await new Promise(resolve => setTimeout(resolve, RELOAD_DELAY));
      onReload(slug);
    }
  });

  const step = { loading, error, onPressCTA };
  return (
    <>
      <Display lt={ScreenSize.Medium}>
        <MWebNewUser {...step} {...{ onClose, showConsentCheckbox, ctaText }} />
      </Display>
      <Display eq={ScreenSize.Large}>
        <DWebNewUser {...step} phoneNo={phoneNo} />
      </Display>
    </>
  );
}
