import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

const Nothing = () => null;

/** Hidden, and empty should a widget show it. */
export const NO_HEADER: BottomTabNavigationOptions = {
  headerShown: false,
  header: undefined,
  headerTitle: Nothing,
  headerLeft: Nothing,
  headerRight: Nothing,
};
