import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type GetId = (route: { params?: object }) => string;

type RouteEntry = {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own params.
  component: ComponentType<any>;
  /**
   * Identifies the screen's subject. A link to another subject opens a screen on top; one to the same subject
   * goes back to the open screen, and gives it the new params. Undefined: the screen in front takes any
   * params.
   */
  getId: GetId | undefined;
  options?: NativeStackNavigationOptions;
};

/** The routes of one group of screens, in the order in which the stack holds them. */
export type RouteTable = Record<string, RouteEntry>;

// Links write numbers as text, and leave fields out that others set to undefined.
const idOf = (params: [name: string, value: unknown][]) =>
  JSON.stringify(
    params
      .filter(([, value]) => value != null)
      .map(([name, value]) => [name, typeof value === 'object' ? value : String(value)])
      .sort(),
  );

/** Identifies a screen by these params. */
export const by =
  (...names: string[]): GetId =>
  ({ params = {} }) =>
    idOf(Object.entries(params).filter(([name]) => names.includes(name)));

/** Identifies a screen by all params but these. */
export const byAllBut =
  (...names: string[]): GetId =>
  ({ params = {} }) =>
    idOf(Object.entries(params).filter(([name]) => !names.includes(name)));
