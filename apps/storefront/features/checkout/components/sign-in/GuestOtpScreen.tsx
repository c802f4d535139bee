import { useIsShown } from '@platform/useIsShown';
import { useOnMount } from '@platform/useOnMount';
import { AuthService } from '@storefront/features/account/data/AuthAPIService';
import { UserService } from '@storefront/features/account/data/UserAPIService';
import { getUserAttributesApi, saveDorivUserDataApi } from '@storefront/features/account/data/userAttributes';
import { ANALYTIC_CONSTANTS } from '@storefront/features/account/events';
import { CredentialContext } from '@storefront/features/account/login-sheet/CredentialContext';
import { MWebOtpScreen } from '@storefront/features/account/login-sheet/MWebOtpScreen';
import type { StepProps } from '@storefront/features/account/login-sheet/stepProps';
import { useOtpStep } from '@storefront/features/account/login-sheet/useOtpStep';
import { useLoadUserData } from '@storefront/features/account/useLoadUserData';
import { FetchCart } from '@storefront/features/cart/data/CartView';
import { isPhysicalCart } from '@storefront/features/cart/data/deliveryOf';
import { useCartUpdateUserDetails } from '@storefront/features/cart/data/useCartUpdateDetails';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useLocalCart } from '@storefront/features/cart/data/useLocalCart';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { fetchStoreInfo } from '@storefront/features/store/data/StoreDetail';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import type { UserRecord } from '@storefront/shell/app-state/appState';
import { fetchNow } from '@storefront/shell/dataCache/dataCache';
import { Logger } from '@storefront/shell/Logger';
import { use, useRef } from 'react';
import { stepAfterOtp } from '../../logic/signInSteps';
import { useGuestLoginViaOtp } from './useGuestLoginViaOtp';

/** "OtpEnter": signs the shopper in over the cart, and makes the cart theirs on the server, too. */
export function GuestOtpScreen({ onClose, analyticsContext }: StepProps) {
  const credentials = use(CredentialContext);
  const { phoneNo, setScreen, scrollToBottom, whatsappNotifEnabled } = credentials;
  const { storeId, slug } = useStoreInfo();
  const isPhysical = isPhysicalCart(useCartViewData(storeId));
  const { addressId } = useLocalCart(storeId);
  const [, updateUserDetails] = useCartUpdateUserDetails(storeId);
  const loginViaOtp = useGuestLoginViaOtp();
  const loadUserData = useLoadUserData();
  const isShown = useIsShown();
  // A code works only once: when a later step fails, the next try doesn't send it again.
  const verified = useRef<UserRecord>(null);
  const event = { category: ANALYTIC_CONSTANTS.ENTER_OTP_HALF_CARD, context: analyticsContext };

  useOnMount(() => Analytics.impressionEvent(event));

  async function verify(otp: string) {
    const isNewAccount = !credentials.isRegistered && credentials.createAccountCheck;
    if (!verified.current) {
      const { name, email } = credentials;
      if (isNewAccount) await AuthService.signup({ mobile: phoneNo, email, name });
      verified.current = await loginViaOtp(otp);
      // Signed in from here on, even if a later step fails.
      credentials.setUser(verified.current);
    }
    await fetchStoreInfo({ slug });
    const profile = await UserService.fetchUser();
    const name = credentials.name || profile?.name || '';
    const email = credentials.email || profile?.email || (await fetchEmail());
    credentials.setName(name);
    credentials.setEmail(email);
    if (email) await saveDorivUserDataApi({ whatsappNotifEnabled });
    await updateUserDetails({ email, name });
    await fetchNow(FetchCart({ storeId, addressId }));
    credentials.setIsRegistered(true);
    setScreen(stepAfterOtp({ isNewAccount, isPhysical, name, email }));
  }

  const step = useOtpStep(phoneNo, async otp => {
    scrollToBottom();
    Analytics.clickEvent(event);
    try {
      await verify(otp);
    } finally {
      // The sheet signs the shopper in when it closes. If it was closed before the code was verified, this
      // does.
      if (verified.current && !isShown()) loadUserData(verified.current, false);
    }
  });

  const resend = () => {
    Analytics.clickEvent({ category: ANALYTIC_CONSTANTS.RESEND_OTP, context: analyticsContext });
    step.resend();
  };

  return (
    <MWebOtpScreen
      {...{ onClose, analyticsContext, phoneNo, setScreen }}
      otp={step.otp}
      handleOtpChange={text => {
        step.typeOtp(text);
        scrollToBottom();
      }}
      loading={step.isConfirming}
      error={step.failure}
      clickHandler={step.confirm}
      secondsLeft={step.secondsLeft}
      onResend={resend}
      resends={step.resends}
      isVerified={!!credentials.user}
    />
  );
}

async function fetchEmail() {
  try {
    return (await getUserAttributesApi()).userEmail ?? '';
  } catch (error) {
    Logger.recordError(error);
    return '';
  }
}
