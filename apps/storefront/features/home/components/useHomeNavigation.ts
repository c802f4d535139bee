import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type CompositeNavigationProp, type NavigationProp, useNavigation } from '@react-navigation/native';
import type { MainTabs, RootRoutes } from '@storefront/navigation/routes';

/** The tab's own navigation, whose options set the header. */
export const useHomeNavigation = () =>
  useNavigation<
    CompositeNavigationProp<BottomTabNavigationProp<MainTabs, 'Explore'>, NavigationProp<RootRoutes>>
  >();
