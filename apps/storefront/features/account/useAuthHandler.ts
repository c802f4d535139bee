import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { beginSession } from '@storefront/shell/shopperSession';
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
  const card = use(AuthModalContext);
  const isLarge = useIsDesktop();

  const openLogin = useCallback(
    (open: boolean, { redirectPath }: Options = {}) => {
      if (BrenzoRNModule.isModuleAvailable()) {
        if (!open) return;
        BrenzoRNModule.getInstance().openLogin(login => {
          if (!login?.userId || !login.token || !login.tid) return;
          const { userId: id, userName: name = '', token, ...ids } = login;
          beginSession({ id, name, token }, ids);
        });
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
    [navigation, card, isLarge],
  );

  return [card?.isOpen ?? false, openLogin];
}
