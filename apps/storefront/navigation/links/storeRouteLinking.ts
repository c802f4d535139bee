import { getPathFromState, type LinkingOptions, type PathConfigMap } from '@react-navigation/native';
import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';
import { takeLaunchLinks } from '@storefront/shell/launchLink';
import { Linking } from 'react-native';
import type { StoreRoutes } from '../routes';
import { SHARED_PATHS } from './sharedPaths';
import { stateFromPath } from './stateFromPath';

const screens: PathConfigMap<StoreRoutes> = {
  Home: { path: '', screens: { Shop: '', About: 'about', Cart: 'cart', MyAccount: 'my-account' } },
  Address: {
    path: 'address',
    initialRouteName: 'SearchLocation',
    screens: { SearchLocation: '', Map: 'map', AddressForm: 'form' },
  },
  Payment: {
    path: 'payment',
    screens: {
      PaymentHome: '',
      PaymentProceed: {
        path: 'proceed',
        screens: { PaymentTimer: '', PaymentVerify: 'verify', PaymentSuccess: 'success' },
      },
    },
  },
  Auth: { path: 'auth', screens: { Login: '', Signup: 'signup', VerifyOtp: 'otp-verify' } },
  Coupons: 'coupons',
  UpdateAddress: 'update-address/:address',
  ...SHARED_PATHS,
};

/** The paths inside a store. On the website of a single store they are the live linking, too. */
export function storeRouteLinking(initialPath?: string) {
  return {
    prefixes: [`https://*.${DORIV_DOMAIN}`, `https://*.${DORIV_SITE_DOMAIN}`],
    config: { initialRouteName: 'Home', screens },
    getInitialURL: () => initialPath || takeLaunchLinks()[0],
    subscribe(listener) {
      const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
      return () => subscription.remove();
    },
    getStateFromPath(path, config) {
      const state = stateFromPath(path, config);
      // The screen "UpdateAddress" needs a saved address, which a link can't carry.
      return state?.routes.at(-1)?.name === 'UpdateAddress' ? undefined : state;
    },
    /**
     * A screen that no link can open keeps the address of the screen below it, which is where a reload leads.
     */
    getPathFromState(state, config) {
      const last = state.routes.findLastIndex(({ name }) => name in screens);
      // The navigation also asks for a single screen of the stack.
      if (last < 0) return '/';
      const linked = { ...state, routes: state.routes.slice(0, last + 1), index: last } as typeof state;
      return getPathFromState(linked, config);
    },
  } satisfies LinkingOptions<StoreRoutes>;
}
