import { wasRefused } from '@storefront/shell/api/wasRefused';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { enterDigits } from '@storefront/ui-kit/forms/enterDigits';
import { useEffect, useEffectEvent, useState } from 'react';
import { AuthService } from '../data/AuthAPIService';
import { OTP_LENGTH, OTP_RESENT_TIME_IN_SECS } from './constants';

/**
 * The step that asks for the code sent to a number. Requests a code at once, and again on request after a
 * while, and passes the typed code to `signIn`.
 */
export function useOtpStep(phoneNumber: string, signIn: (otp: string) => Promise<void>) {
  const [otp, setOtp] = useState('');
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
        setSecondsLeft(0);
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
        if (!wasRefused(error)) setSecondsLeft(0);
        throw error;
      }
    }),
  );

  const sendFirst = useEffectEvent(() => send());
  useEffect(() => void sendFirst(), []);

  useEffect(() => {
    const timer = setInterval(() => setSecondsLeft(seconds => Math.max(seconds - 1, 0)), 1000);
    return () => clearInterval(timer);
  }, []);

  return {
    otp,
    typeOtp: (typed: string) => setOtp(enterDigits(typed, otp, OTP_LENGTH)),
    secondsLeft,
    resend: () =>
      send(() => {
        setSecondsLeft(OTP_RESENT_TIME_IN_SECS);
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
