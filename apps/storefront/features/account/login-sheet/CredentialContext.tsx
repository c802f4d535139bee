import type { UserRecord } from '@storefront/shell/app-state/appState';
import { createContext } from '@storefront/shell/createContext';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { createGlobalInput } from './globalInput';
import { ScrollToComponent } from './ScrollToComponent';

const nothing = () => {};

/** The state of one pass through the login sheet. */
export const CredentialContext = createContext({
  phoneNo: '',
  setPhoneNo: nothing as (phoneNo: string) => void,
  /** The name of the step shown. */
  screen: 'PhoneNo',
  setScreen: nothing as (screen: string) => void,
  /** The number has an account. */
  isRegistered: false,
  setIsRegistered: nothing as (isRegistered: boolean) => void,
  /** The shopper who has proved to own the number, but isn't signed in to the app yet. */
  user: null as UserRecord | null,
  setUser: nothing as (user: UserRecord | null) => void,
  name: '',
  setName: nothing as (name: string) => void,
  email: '',
  setEmail: nothing as (email: string) => void,
  whatsappNotifEnabled: true,
  setWhatsappNotifEnabled: nothing as (isEnabled: boolean) => void,
  /** The shopper wants an account, instead of going on as a guest. */
  createAccountCheck: true,
  setCreateAccountCheck: nothing as (isWanted: boolean) => void,
  /** Scrolls to the sheet's end, which a browser's keyboard may cover. */
  scrollToBottom: nothing,
});

type Props = {
  initialScreen?: string;
  phoneNo?: string;
  isRegistered?: boolean;
  name?: string;
  email?: string;
  createAccountCheck?: boolean;
  children: ReactNode;
};

const SCROLL_MS = 100;

export function CredentialContextProvider({ initialScreen = 'PhoneNo', children, ...initial }: Props) {
  const [phoneNo, setPhoneNo] = useState(initial.phoneNo ?? '');
  const [screen, setScreen] = useState(initialScreen);
  const [isRegistered, setIsRegistered] = useState(initial.isRegistered ?? true);
  const [user, setUser] = useState<UserRecord | null>(null);
  const [name, setName] = useState(initial.name ?? '');
  const [email, setEmail] = useState(initial.email ?? '');
  const [whatsappNotifEnabled, setWhatsappNotifEnabled] = useState(true);
  const [createAccountCheck, setCreateAccountCheck] = useState(initial.createAccountCheck ?? true);
  const [scrollToElement, scrollToBottom] = useScrollRequest();

  useEffect(createGlobalInput, []);

  return (
    <CredentialContext
      value={{
        phoneNo,
        setPhoneNo,
        screen,
        setScreen,
        isRegistered,
        setIsRegistered,
        user,
        setUser,
        name,
        setName,
        email,
        setEmail,
        whatsappNotifEnabled,
        setWhatsappNotifEnabled,
        createAccountCheck,
        setCreateAccountCheck,
        scrollToBottom,
      }}
    >
      {children}
      <ScrollToComponent scrollToElement={scrollToElement} />
    </CredentialContext>
  );
}

/** A flag that stays true for a moment after each request; only browsers need it. */
function useScrollRequest() {
  const [isRequested, setIsRequested] = useState(false);
  const { height } = useWindowDimensions();
  const request = useCallback(() => setIsRequested(isPlatform('web')), []);

  useEffect(() => {
    if (!isRequested) return;
    const timer = setTimeout(setIsRequested, SCROLL_MS, false);
    return () => clearTimeout(timer);
  }, [isRequested]);

  // Scrolls again when a browser's keyboard has changed the window's height.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!isPlatform('web')) return;
    const timer = setTimeout(request, SCROLL_MS);
    return () => clearTimeout(timer);
  }, [height, request]);

  return [isRequested, request] as const;
}
