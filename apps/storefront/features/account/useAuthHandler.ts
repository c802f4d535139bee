import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useStoreInfo } from '@storefront/features/store/data/StoreContext';
import type { SharedRoutes } from '@storefront/navigation/routes';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';
import { beginSession } from '@storefront/shell/shopperSession';
import { useIsDesktop } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useIsDialogOpen, useOpenDialog } from '@storefront/ui-kit/overlays/createDialog';
import { useCallback } from 'react';
import { loginDialog } from './data/loginDialog';

type Options = {
  /** The path that a store's web page opens after the login, without its first "/". */
  redirectPath?: string;
};

/**
 * Whether the login card is open, and `openLogin(true)`, which starts the login. The host app logs the
 * shopper in; without a host the storefront does, in a card on large screens and on a screen of its own
 * elsewhere.
 */
export function useAuthHandler(): [isOpen: boolean, openLogin: (open: boolean, options?: Options) => void] {
  const navigation = useNavigation<NavigationProp<SharedRoutes>>();
  const store = useStoreInfo(false);
  const isOpen = useIsDialogOpen(loginDialog);
  const openDialog = useOpenDialog(loginDialog);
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
        if (open) openDialog({ store });
        else loginDialog.close();
      } else if (open) {
        const params =
          redirectPath && redirectPath !== '/' ? { redirectPath: `/${redirectPath}` } : undefined;
        if (params) navigation.setParams(params);
        navigation.navigate('Auth', { screen: 'Login', ...(params && { params }) });
      }
    },
    [navigation, store, openDialog, isLarge],
  );

  return [isOpen, openLogin];
}
