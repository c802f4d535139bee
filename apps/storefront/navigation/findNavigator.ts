import type { NavigationProp, ParamListBase } from '@react-navigation/native';

type AnyNavigation = NavigationProp<ParamListBase, string, string | undefined>;

/** The navigator of that id: the given one or one above it. There is none beyond an open store's container. */
export const findNavigator = (navigation: AnyNavigation, id: string): AnyNavigation | undefined =>
  navigation.getId() === id ? navigation : navigation.getParent(id);
