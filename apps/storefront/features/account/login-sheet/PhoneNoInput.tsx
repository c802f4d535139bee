import { useIsShown } from '@platform/useIsShown';
import { useOnMount } from '@platform/useOnMount';
import { Display } from '@storefront/design/layout/Display';
import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { Analytics } from '@storefront/shell/analytics/Analytics';
import { GENERIC_ERROR_MESSAGE } from '@storefront/shell/constants/common';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Session } from '@storefront/shell/Session';
import { enterDigits } from '@storefront/ui-kit/forms/enterDigits';
import { use } from 'react';
import { AuthService } from '../data/AuthAPIService';
import { ANALYTIC_CONSTANTS } from '../events';
import { CredentialContext } from './CredentialContext';
import { PHONE_NUMBER_LENGTH } from './constants';
import { DWebPhoneNo } from './DWebPhoneNo';
import { MWebPhoneNo } from './MWebPhoneNo';
import type { StepProps } from './stepProps';

type Props = StepProps & {
  /** Shows the consent to updates on WhatsApp. */
  showCommunicationCheckbox?: boolean;
  canShowSeeWhy?: boolean;
};

/** "PhoneNo": asks for the number and whether it has an account. */
export function PhoneNoInput({
  onClose,
  analyticsContext,
  showCommunicationCheckbox = false,
  canShowSeeWhy = true,
}: Props) {
  const { phoneNo, setPhoneNo, setIsRegistered, setScreen, whatsappNotifEnabled } = use(CredentialContext);
  const isShown = useIsShown();
  const event = {
    category: ANALYTIC_CONSTANTS.ENTER_PHONE_NO_HALF_CARD,
    context: { ...analyticsContext, whatsappNotifEnabled },
  };

  useOnMount(() => Analytics.impressionEvent(event));

  const [clickHandler, loading, error] = useRun(async () => {
    const account = await AuthService.fetchMobileNumberInfo(phoneNo);
    // If the check failed, an owner of an account would be asked to make another one.
    if (!account || account.registered === null) throw new Error(GENERIC_ERROR_MESSAGE);
    // The code belongs to a new session, which begins with the answer to the next request.
    Session.getInstance().tid = '';
    if (!isShown()) return;
    Analytics.clickEvent(event);
    // The number that was checked: the field may have changed since.
    setPhoneNo(phoneNo);
    setIsRegistered(Boolean(account.registered));
    setScreen(account.registered ? 'OtpEnter' : 'NewUser');
  });

  const step = {
    phoneNo,
    loading,
    error,
    clickHandler,
    handlePhoneTextChange: (text: string) => setPhoneNo(enterDigits(text, phoneNo, PHONE_NUMBER_LENGTH)),
  };
  return (
    <>
      <Display lt={ScreenSize.Medium}>
        <MWebPhoneNo {...step} {...{ onClose, analyticsContext, showCommunicationCheckbox, canShowSeeWhy }} />
      </Display>
      <Display eq={ScreenSize.Large}>
        <DWebPhoneNo {...step} />
      </Display>
    </>
  );
}
