import { APP_PROVIDERS } from '@storefront/app/appProviders';
import { BootStrapper } from '@storefront/app/BootStrapper';
import { NavigationRoutes } from '@storefront/navigation/NavigationRoutes';
import type { RootRoutes } from '@storefront/navigation/routes';
import { resetData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { render } from '@testing-library/react-native';

export const GUEST = { token: null, userId: '0', userName: null };
export const MEERA = { token: 'token-meera', userId: '1001', userName: 'Meera Iyer' };

type Options = { shopper?: typeof GUEST | typeof MEERA };

/**
 * Opens the storefront at a route, as after a fresh start, with its real providers, navigation and dialogs.
 * Call `serveConsumer` first to set the services' answers.
 */
export function renderScreen<Name extends keyof RootRoutes>(
  name: Name,
  params?: RootRoutes[Name],
  { shopper = MEERA }: Options = {},
) {
  resetData();
  Session.getInstance().clear();
  Object.assign(Session.getInstance(), { tid: 'tid', sid: 'sid', ...shopper });

  let app = <NavigationRoutes initialState={{ routes: [{ name, params }] }} />;
  for (const Provider of [...APP_PROVIDERS].reverse()) {
    // Left out, as the bootstrap has its own test.
    if (Provider !== BootStrapper) app = <Provider headers={null}>{app}</Provider>;
  }
  return render(app);
}
