import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import type { Context } from 'react';

/** An overlay is drawn outside its owner's providers; these contexts travel with it. */
export const portalContexts = new Set<Context<unknown>>();

/** Call it beside `createContext` when overlays read the context too. */
export function carryIntoPortals<T>(context: Context<T>) {
  portalContexts.add(context as Context<unknown>);
  return context;
}

carryIntoPortals(NavigationContainerRefContext);
carryIntoPortals(NavigationContext);
carryIntoPortals(NavigationRouteContext);
