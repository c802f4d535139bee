import { wasRefused } from '@storefront/shell/api/wasRefused';
import { useRun } from '@storefront/shell/dataCache/useRun';
import { Logger } from '@storefront/shell/Logger';
import { enterDigits } from '@storefront/ui-kit/forms/enterDigits';
import { useEffect, useEffectEvent, useState } from 'react';
import { AuthService } from '../data/AuthAPIService';
import { OTP_LENGTH, OTP_RESENT_TIME_IN_SECS } from './constants';

/**
 * The step that asks for the code sent to a number: has it sent at once, and again when the shopper asks after a
 * while, and hands what was typed to `signIn`.
 */
export function useOtpStep(phoneNumber: string, signIn: (otp: string) => Promise<void>) {
  const [otp, setOtp] = useState('');
  const [secondsLeft, setSecondsLeft] = useState(OTP_RESENT_TIME_IN_SECS);
  const [resends, setResends] = useState(0);
  // Of the latest try, whether it was to send or to confirm.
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
        // There is no code to wait for.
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
        // A code works once, and the server may have taken this one: another can be had at once.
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
    /** How often another code was sent; what was typed of the one before is of no use. */
    resends,
    confirm,
    isConfirming,
    failure,
  };
}
