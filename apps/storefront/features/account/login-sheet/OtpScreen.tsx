import { useOnMount } from '@platform/useOnMount';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { fetchStoreInfo } from '@storefront/features/store/data/StoreDetail';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { use } from 'react';
import { setBookmarkMeta } from '../data/bookmarkMeta';
import { ANALYTIC_CONSTANTS } from '../events';
import { useLoginViaOtp } from '../logic/login/useLoginViaOtp';
import { useOnReloadWeb } from '../logic/login/useOnReloadWeb';
import { CredentialContext } from './CredentialContext';
import { DWebOtpScreen } from './DWebOtpScreen';
import { MWebOtpScreen } from './MWebOtpScreen';
import type { StepProps } from './stepProps';
import { useOtpStep } from './useOtpStep';

/** "OtpEnter": signs the shopper in by the code sent to the number, and has the store saved. */
export function OtpScreen({ onClose, analyticsContext }: StepProps) {
  const { phoneNo, setScreen } = use(CredentialContext);
  const { slug } = useStoreInfo();
  const login = useLoginViaOtp();
  const { onReload } = useOnReloadWeb();

  useOnMount(() =>
    Analytics.impressionEvent({
      category: ANALYTIC_CONSTANTS.ENTER_OTP_HALF_CARD,
      context: analyticsContext,
    }),
  );

  const step = useOtpStep(phoneNo, async otp => {
    Analytics.clickEvent({ category: ANALYTIC_CONSTANTS.ENTER_OTP_HALF_CARD, context: analyticsContext });
    await login(otp, false);
    try {
      await setBookmarkMeta(true);
      await fetchStoreInfo({ slug, params: { sendWAnoticationForBookmark: 'true' } });
    } finally {
      // Last, as loading the page anew aborts requests that are under way.
      onReload(slug);
    }
  });

  const resend = () => {
    Analytics.clickEvent({ category: ANALYTIC_CONSTANTS.RESEND_OTP, context: analyticsContext });
    step.resend();
  };

  const entry = {
    phoneNo,
    setScreen,
    otp: step.otp,
    handleOtpChange: step.typeOtp,
    loading: step.isConfirming,
    error: step.failure,
    clickHandler: step.confirm,
    secondsLeft: step.secondsLeft,
    onResend: resend,
  };
  return (
    <>
      <Display lt={ScreenSize.Medium}>
        <MWebOtpScreen {...entry} {...{ onClose, analyticsContext }} resends={step.resends} />
      </Display>
      <Display eq={ScreenSize.Large}>
        <DWebOtpScreen {...entry} />
      </Display>
    </>
  );
}
