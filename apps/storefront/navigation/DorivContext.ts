import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { carryIntoPortals } from '@storefront/design/portalContexts';
import { createContext } from 'react';
import type { RootRoutes } from './routes';

export type RootNavigation = NativeStackNavigationProp<RootRoutes>;

/** The root stack's navigation, for screens of a store, whose container knows nothing of the root stack. */
export const DorivContext = carryIntoPortals(createContext<{ navigation: RootNavigation } | null>(null));
