import { stepAfterNewUser, stepAfterOtp, stepAfterUserDetails } from './signInSteps';

const BOTH = [true, false];

describe('the sign-in over a cart', () => {
  it.each([
    { isRegistered: false, createAccountCheck: true, goods: 'OtpEnter', others: 'OtpEnter' },
    { isRegistered: false, createAccountCheck: false, goods: 'GuestAdressForm', others: 'Done' },
    { isRegistered: true, createAccountCheck: true, goods: 'Address', others: 'Done' },
  ])('leads a new shopper on ($isRegistered, $createAccountCheck)', ({ goods, others, ...shopper }) => {
    expect(stepAfterNewUser({ ...shopper, isPhysical: true })).toBe(goods);
    expect(stepAfterNewUser({ ...shopper, isPhysical: false })).toBe(others);
  });

  it('asks an account for a name only when nobody knows any', () => {
    expect(stepAfterOtp({ isNewAccount: false, isPhysical: true, name: 'Meera' })).toBe('UserDetails');
    expect(stepAfterOtp({ isNewAccount: false, isPhysical: true })).toBe('NewUser');
  });

  it('ends for everybody, wherever it begins', () => {
    for (const isRegistered of BOTH)
      for (const createAccountCheck of BOTH)
        for (const isPhysical of BOTH) {
          const isNewAccount = !isRegistered && createAccountCheck;
          const walk = [stepAfterNewUser({ isRegistered, createAccountCheck, isPhysical })];
          if (walk[0] === 'OtpEnter') walk.push(stepAfterOtp({ isNewAccount, isPhysical, name: 'Meera' }));
          if (walk.at(-1) === 'UserDetails')
            walk.push(stepAfterUserDetails({ isRegistered: true, isPhysical, hasAddress: false }));
          // Both steps end the flow.
          expect(['Done', 'Address', 'GuestAdressForm']).toContain(walk.at(-1));
        }
  });
});
