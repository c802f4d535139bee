import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type AnyNavigation = NavigationProp<ParamListBase, string, string | undefined>;

/**
 * Finds the navigator with this id: the given one, or one above it. The search ends at an open store's
 * container.
 */
export const findNavigator = (navigation: AnyNavigation, id: string): AnyNavigation | undefined =>
  navigation.getId() === id ? navigation : navigation.getParent(id);
