import { useNavigation } from '@react-navigation/native';
import {
  CredentialContext,
  CredentialContextProvider,
} from '@storefront/features/account/login-sheet/CredentialContext';
import { COPIES } from '@storefront/features/account/login-sheet/copies';
import { LoginSheet } from '@storefront/features/account/login-sheet/LoginSheet';
import { NewUser } from '@storefront/features/account/login-sheet/NewUser';
import { PhoneNoInput } from '@storefront/features/account/login-sheet/PhoneNoInput';
import type { StepProps } from '@storefront/features/account/login-sheet/stepProps';
import { useLoadUserData } from '@storefront/features/account/useLoadUserData';
import { useCartViewData } from '@storefront/features/cart/data/useCartView';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { useSignedIn } from '@storefront/shell/app-state/useAppState';
import { use, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { stepAfterNewUser } from '../../logic/signInSteps';
import { AddressScreen } from './AddressScreen';
import { GuestAddressForm } from './GuestAddressForm';
import { GuestOtpScreen } from './GuestOtpScreen';
import { LoadingScreen } from './LoadingScreen';
import { UserDetails } from './UserDetails';

type FlowProps = Pick<StepProps, 'analyticsContext'> & { setShowLoginFlow: (isShown: boolean) => void };

type Props = FlowProps & {
  showLoginFlow: boolean;
  /** The first step. */
  initialScreen?: string;
  name?: string;
  email?: string;
  isRegistered?: boolean;
  createAccountCheck?: boolean;
  phoneNo?: string;
};

/** Over a phone's cart: asks for the recipient and the delivery address, with an account or without one. */
export const GuestUserLoginFlow = ({
  showLoginFlow,
  setShowLoginFlow,
  analyticsContext,
  ...initial
}: Props) => (
  <LoginSheet open={showLoginFlow} onClose={() => setShowLoginFlow(false)}>
    <CredentialContextProvider {...initial}>
      <Flow setShowLoginFlow={setShowLoginFlow} analyticsContext={analyticsContext} />
    </CredentialContextProvider>
  </LoginSheet>
);

function Flow({ setShowLoginFlow, analyticsContext }: FlowProps) {
  const navigation = useNavigation();
  const { screen, setScreen, user, name, email, isRegistered, createAccountCheck } = use(CredentialContext);
  const { storeId } = useStoreInfo();
  const isPhysical = useCartViewData(storeId)?.cartType === 'PHYSICAL';
  const signedIn = useSignedIn();
  const loadUserData = useLoadUserData();

  // In an effect, as the handler that opens this step may have just set the values read here.
  const finish = useEffectEvent(() => {
    // A shopper who closes the sheet before the code is verified has no account yet.
    const isKnown = !createAccountCheck || user || signedIn;
    if (name && email && isKnown)
      navigation.setParams({ flow: createAccountCheck ? 'login' : 'guest' } as object);
    setShowLoginFlow(false);
  });
  useLayoutEffect(() => {
    if (screen === 'Done') finish();
  }, [screen]);

  // Runs when the sheet closes in any way, and no earlier: it empties the data cache, which the cart below is
  // drawn from.
  const signIn = useEffectEvent(() => user && loadUserData(user, false));
  useEffect(() => () => void signIn(), []);

  const step = { analyticsContext, onClose: () => setScreen('Done') };
  switch (screen) {
    case 'Loader':
      return <LoadingScreen analyticsContext={analyticsContext} />;
    case 'PhoneNo':
      return <PhoneNoInput {...step} canShowSeeWhy={false} showCommunicationCheckbox />;
    case 'OtpEnter':
      return <GuestOtpScreen {...step} />;
    case 'NewUser':
      return (
        <NewUser
          {...step}
          handleBookmark={false}
          showConsentCheckbox
          ctaText={COPIES.PROCEED}
          onSignupSuccess={() =>
            setScreen(stepAfterNewUser({ isRegistered, createAccountCheck, isPhysical }))
          }
        />
      );
    case 'UserDetails':
      return <UserDetails {...step} />;
    case 'Address':
      return <AddressScreen {...step} />;
    case 'GuestAdressForm':
      return <GuestAddressForm {...step} />;
    default:
      return null;
  }
}
