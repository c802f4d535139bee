import { Dimensions } from 'react-native';

export const ScreenSize = { Small: 'xs', Normal: 'sm', Medium: 'md', Large: 'lg' } as const;
export type ScreenSize = (typeof ScreenSize)[keyof typeof ScreenSize];

/** A value for each screen size that needs its own, and one for the rest. */
export type ScreenMap<T> = Partial<Record<ScreenSize, T>> & { default?: T };

export const getScreenSize = (width = Dimensions.get('window').width): ScreenSize =>
  width > 900 ? 'lg' : width > 600 ? 'md' : width > 300 ? 'sm' : 'xs';
