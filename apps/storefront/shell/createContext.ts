// biome-ignore lint/style/noRestrictedImports: this is what all others use
import { type Context, createContext as createReactContext } from 'react';

/** Every context of the storefront. Overlays are drawn outside their owner's providers, and take these along. */
export const contexts = new Set<Context<unknown>>();

/** React's own, but known to the overlays: a sheet reads what the screen that opened it reads. */
export function createContext<Value>(defaultValue: Value): Context<Value> {
  const context = createReactContext(defaultValue);
  contexts.add(context as Context<unknown>);
  return context;
}
