import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Button } from '@storefront/design/controls/Button';
import { loginDialog } from '@storefront/features/account/data/loginDialog';
import { LoginDialog } from '@storefront/features/account/LoginDialog';
import { UserLoginFlow } from '@storefront/features/account/UserLoginFlow';
import { useLogout } from '@storefront/features/account/useLogout';
import { DeliveryInfoScreen } from '@storefront/features/checkout/components/guest-checkout/DeliveryInfoScreen';
import { GuestCheckoutLoadingScreen } from '@storefront/features/checkout/components/guest-checkout/GuestCheckoutLoadingScreen';
import { LoginBenefits } from '@storefront/features/checkout/components/guest-checkout/LoginBenefits';
import { StoreContext, useStoreInfo } from '@storefront/features/store/data/StoreContext';
import { StoreDetail } from '@storefront/features/store/data/StoreDetail';
import { AppStateContainer } from '@storefront/shell/app-state/AppStateContainer';
import { useUserInfo } from '@storefront/shell/app-state/useAppState';
import { useData } from '@storefront/shell/dataCache/useData';
import { ToastProvider } from '@storefront/ui-kit/feedback/ToastProvider';
import { DialogOutlet, useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { type ComponentType, type ReactNode, Suspense, useMemo, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { GalleryEntry } from './GalleryEntry';
import { StorefrontFrame } from './StorefrontFrame';

type FrameProps = { children: ReactNode };

const NO_INSETS = { top: 0, bottom: 0, left: 0, right: 0 };

/** A guest in a store, without a host app. */
export const Frame = ({ children }: FrameProps) => (
  <SafeAreaInsetsContext value={NO_INSETS}>
    <AppStateContainer>
      <StorefrontFrame>
        <ToastProvider>
          <NavigationContainer>
            <Suspense>
              <InStore>{children}</InStore>
            </Suspense>
          </NavigationContainer>
        </ToastProvider>
      </StorefrontFrame>
    </AppStateContainer>
  </SafeAreaInsetsContext>
);

function InStore({ children }: FrameProps) {
  const store = useData(StoreDetail({ slug: 'tara-jewels' }));
  return <StoreContext value={useMemo(() => ({ store }), [store])}>{children}</StoreContext>;
}

function LoginSheet() {
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Button onPress={() => setIsShown(true)}>Save this store</Button>
      <UserLoginFlow
        showLoginFlow={isShown}
        setShowLoginFlow={setIsShown}
        analyticsContext={{ entryPoint: 'sticky-bar-save-kivo' }}
      />
    </>
  );
}

function LoginCard() {
  const openDialog = useOpenDialog(loginDialog);
  const store = useStoreInfo();
  const shopper = useUserInfo();
  const logout = useLogout();
  return (
    <>
      {shopper ? (
        <Button onPress={logout}>{`Log out ${shopper.name}`}</Button>
      ) : (
        <Button onPress={() => openDialog({ store })}>Log in</Button>
      )}
      <DialogOutlet of={loginDialog} Dialog={LoginDialog} />
    </>
  );
}

const Stack = createNativeStackNavigator();

const onScreen = (Screen: ComponentType) => () => (
  <View style={{ height: 600, marginHorizontal: -16 }}>
    <Stack.Navigator>
      <Stack.Screen name="Checkout" component={Screen} />
    </Stack.Navigator>
  </View>
);

export const ENTRIES: GalleryEntry[] = [
  { id: 'login-sheet', title: 'Login sheet', Component: LoginSheet },
  { id: 'login-card', title: 'Login card of large screens, and logout', Component: LoginCard },
  { id: 'host-login', title: 'Login with the host’s account', Component: LoginBenefits },
  { id: 'guest-splash', title: 'Guest checkout begins', Component: onScreen(GuestCheckoutLoadingScreen) },
  { id: 'guest-delivery', title: 'Guest checkout', Component: onScreen(DeliveryInfoScreen) },
];
