import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type RouteEntry = {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own params.
  component: ComponentType<any>;
  options?: NativeStackNavigationOptions;
};

/** The routes of one group of screens, in the order in which the stack holds them. */
export type RouteTable = Record<string, RouteEntry>;
