/** The steps of the sign-in over a cart; "Done" closes it. */
type SignInScreen =
  'Loader' | 'PhoneNo' | 'OtpEnter' | 'NewUser' | 'UserDetails' | 'Address' | 'GuestAdressForm' | 'Done';

type Shopper = {
  /** The number has an account. */
  isRegistered: boolean;
  /** The shopper goes on with an account; otherwise as a guest. */
  createAccountCheck: boolean;
};

/** The step after a new shopper has given the recipient's details. */
export function stepAfterNewUser({
  isRegistered,
  createAccountCheck,
  isPhysical,
}: Shopper & { isPhysical: boolean }): SignInScreen {
  if (!isRegistered && createAccountCheck) return 'OtpEnter';
  if (!isPhysical) return 'Done';
  return createAccountCheck ? 'Address' : 'GuestAdressForm';
}

type Verified = { isNewAccount: boolean; isPhysical: boolean; name?: string; email?: string };

/** The step after the shopper has verified the number. */
export function stepAfterOtp({ isNewAccount, isPhysical, name, email }: Verified): SignInScreen {
  if (isNewAccount) return isPhysical ? 'Address' : 'Done';
  return name || email ? 'UserDetails' : 'NewUser';
}

type Confirmed = { isRegistered: boolean; isPhysical: boolean; hasAddress: boolean };

/** The step after the shopper has confirmed name and e-mail. */
export function stepAfterUserDetails({ isRegistered, isPhysical, hasAddress }: Confirmed): SignInScreen {
  if (hasAddress || (isRegistered && !isPhysical)) return 'Done';
  return isPhysical ? 'Address' : 'OtpEnter';
}
