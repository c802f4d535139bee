import { wasRefused } from '@storefront/shell/api/wasRefused';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { enterDigits } from '@storefront/ui-kit/forms/enterDigits';
import { useEffect, useEffectEvent, useState } from 'react';
import { AuthService } from '../data/AuthAPIService';
import { OTP_LENGTH, OTP_RESENT_TIME_IN_SECS } from './constants';

const afterWaiting = () => Date.now() + OTP_RESENT_TIME_IN_SECS * 1000;

/**
 * The step that asks for the code sent to a number. Requests a code at once, and again on request after a
 * while, and passes the typed code to `signIn`.
 */
export function useOtpStep(phoneNumber: string, signIn: (otp: string) => Promise<void>) {
  const [otp, setOtp] = useState('');
  const [resendAt, setResendAt] = useState(afterWaiting);
  const [secondsLeft, setSecondsLeft] = useState(OTP_RESENT_TIME_IN_SECS);
  const [resends, setResends] = useState(0);
  // The failure of the latest try, either to send a code or to confirm one.
  const [failure, setFailure] = useState<unknown>(null);

  const attempt = async (action: () => Promise<void>) => {
    setFailure(null);
    await action().catch(setFailure);
  };

  const [send] = useRun((onSent?: () => void) =>
    attempt(async () => {
      try {
        await AuthService.smsOtp(phoneNumber);
        onSent?.();
      } catch (error) {
        Logger.recordError(error);
        // No code was sent, so another can be requested at once.
        setResendAt(0);
        throw error;
      }
    }),
  );
  const [confirm, isConfirming] = useRun((code: string) =>
    attempt(async () => {
      try {
        await signIn(code);
      } catch (error) {
        // A code works once, and the server may have accepted this one before the failure: another can be
        // requested at once.
        if (!wasRefused(error)) setResendAt(0);
        throw error;
      }
    }),
  );

  const sendFirst = useEffectEvent(() => send());
  useEffect(() => void sendFirst(), []);

  useEffect(() => {
    // By the clock, as timers stop while the shopper reads the message in another app.
    const count = () => setSecondsLeft(Math.max(0, Math.ceil((resendAt - Date.now()) / 1000)));
    count();
    const timer = setInterval(count, 1000);
    return () => clearInterval(timer);
  }, [resendAt]);

  return {
    otp,
    typeOtp: (typed: string) => setOtp(enterDigits(typed, otp, OTP_LENGTH)),
    secondsLeft,
    resend: () =>
      send(() => {
        setResendAt(afterWaiting());
        setOtp('');
        setResends(count => count + 1);
      }),
    /** How often another code was requested; digits typed for an earlier one are useless. */
    resends,
    confirm,
    isConfirming,
    failure,
  };
}
