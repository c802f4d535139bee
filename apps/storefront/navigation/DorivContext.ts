import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext } from '@storefront/shell/createContext';
import type { RootRoutes } from './routes';

export type RootNavigation = NativeStackNavigationProp<RootRoutes>;

type Root = { navigation: RootNavigation; route: RouteProp<RootRoutes> };

/** Gives the store's screens access to the root stack, of which their own container knows nothing. */
export const DorivContext = createContext<Root | null>(null);
