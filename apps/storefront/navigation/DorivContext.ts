import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { createContext } from '@storefront/shell/createContext';
import type { RootRoutes } from './routes';

export type RootNavigation = NativeStackNavigationProp<RootRoutes>;

type Root = { navigation: RootNavigation; route: RouteProp<RootRoutes> };

/** The root stack and the store's place in it, for the store's screens: their container knows nothing of either. */
export const DorivContext = createContext<Root | null>(null);
