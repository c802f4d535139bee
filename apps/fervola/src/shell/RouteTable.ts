import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

type GetId = (route: { params?: object }) => string;

type RouteEntry = {
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each screen types its own params.
  component: ComponentType<any>;
  /**
   * What the screen is about. A link about something else opens a screen of its own on top; one about the same thing
   * goes back to the screen that stands, with new params. Undefined: the screen in front takes whatever it is given.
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
