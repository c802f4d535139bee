import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { SET_USER_ACTION } from '@storefront/shell/app-state/appState';
import { useAppDispatch } from '@storefront/shell/app-state/useAppState';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import type { HostLogin } from '@storefront/shell/host/BrenzoNativeModule';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { Session } from '@storefront/shell/Session';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { use, useCallback } from 'react';
import { AuthModalContext } from './AuthModalContext';

type Options = {
  /** Where a store's web page goes after the login: a path without its first "/". */
  redirectPath?: string;
};

/**
 * Whether the login card is open, and the way into the login: `openLogin(true)`. The host app logs the shopper in;
 * without a host the storefront does, in a card on large screens and on a screen of its own elsewhere.
 */
export function useAuthHandler(): [isOpen: boolean, openLogin: (open: boolean, options?: Options) => void] {
  const navigation = useNavigation<NavigationProp<SharedRoutes>>();
  const dispatch = useAppDispatch();
  const card = use(AuthModalContext);
  const isLarge = useIsDesktop();

  const openLogin = useCallback(
    (open: boolean, { redirectPath }: Options = {}) => {
      // All in one turn: no screen may fetch with the new session while it still shows the guest.
      const signIn = (login?: HostLogin | null) => {
        if (!login?.userId || !login.token || !login.tid) return;
        const session = Session.getInstance();
        if (!login.userName) session.userName = null;
        session.loadFromHeaders(login);
        const { userId: id, userName: name = '', token } = login;
        dispatch({ type: SET_USER_ACTION, payload: { id, name, token } });
        resetData();
      };

      if (BrenzoRNModule.isModuleAvailable()) {
        if (open) BrenzoRNModule.getInstance().openLogin(signIn);
      } else if (isLarge) {
        if (open) card?.open();
        else card?.close();
      } else if (open) {
        const params =
          redirectPath && redirectPath !== '/' ? { redirectPath: `/${redirectPath}` } : undefined;
        if (params) navigation.setParams(params);
        navigation.navigate('Auth', { screen: 'Login', ...(params && { params }) });
      }
    },
    [navigation, dispatch, card, isLarge],
  );

  return [card?.isOpen ?? false, openLogin];
}
