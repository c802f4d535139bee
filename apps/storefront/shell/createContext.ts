// biome-ignore lint/style/noRestrictedImports: this is what all others use
import { type Context, createContext as createReactContext } from 'react';

/**
 * All contexts of the storefront. Overlays are drawn outside their owner's providers, and copy the values of
 * these.
 */
export const contexts = new Set<Context<unknown>>();

/**
 * React's `createContext`, which also registers the context for overlays: a sheet then reads the same values
 * as the screen that opened it.
 */
export function createContext<Value>(defaultValue: Value): Context<Value> {
  const context = createReactContext(defaultValue);
  contexts.add(context as Context<unknown>);
  return context;
}
