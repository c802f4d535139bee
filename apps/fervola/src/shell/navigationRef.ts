import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The one way to the navigator; holds nothing until its container has mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
