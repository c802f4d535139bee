import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The only reference to the navigator; empty until its container has mounted. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
