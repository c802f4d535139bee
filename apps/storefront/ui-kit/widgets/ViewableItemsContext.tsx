import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useState } from 'react';

/** A list's report about one of its items. */
type ViewToken = { item?: { id?: unknown } | null; isViewable: boolean };
export type ViewListener = (token: ViewToken) => void;
type ViewableItems = { changed: ViewToken[]; viewableItems: ViewToken[] };

type ViewableItemsChannel = {
  /** Returns the function that ends the subscription. */
  onViewChange: (listener: ViewListener) => () => void;
  onViewableItemsChanged: (info: ViewableItems) => void;
};

/** Tells a list's widgets which of them are on the screen, without drawing them again. */
export const ViewableItemsContext = createContext<ViewableItemsChannel>({
  onViewChange: () => () => {},
  onViewableItemsChanged: () => {},
});

export function ViewableItemsContextProvider({ children }: { children: ReactNode }) {
  const [channel] = useState(createChannel);
  return <ViewableItemsContext value={channel}>{children}</ViewableItemsContext>;
}

function createChannel(): ViewableItemsChannel {
  const listeners = new Set<ViewListener>();
  return {
    onViewChange(listener) {
      // Moved to the end, as a listener that subscribes again is called last.
      listeners.delete(listener);
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    onViewableItemsChanged({ changed, viewableItems }) {
      for (const token of [...changed, ...viewableItems]) {
        // Iterates over a copy, as a listener may unsubscribe during its call.
        for (const listener of [...listeners]) listener(token);
      }
    },
  };
}
