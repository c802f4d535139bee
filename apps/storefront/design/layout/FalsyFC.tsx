import { type ComponentType, createElement, isValidElement, type ReactElement } from 'react';

type Props<P extends object> = { component?: ComponentType<P> | ReactElement | null | false } & Partial<P>;

/** Draws what it is given, an element or a component with its properties; nothing when that is absent. */
export function FalsyFC<P extends object>({ component, ...rest }: Props<P>) {
  if (!component || isValidElement(component)) return component || null;
  return createElement(component as ComponentType<object>, rest);
}
