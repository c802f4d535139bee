import { createContext } from '@storefront/shell/createContext';
import { type ReactNode, useState } from 'react';

/** A list's report about one of its items. */
type ViewToken = { item?: { id?: unknown } | null; isViewable: boolean };
export type ViewListener = (token: ViewToken) => void;
type ViewableItems = { changed: ViewToken[]; viewableItems: ViewToken[] };

type ViewableItemsChannel = {
  /** Returns how to end the subscription. */
  onViewChange: (listener: ViewListener) => () => void;
  onViewableItemsChanged: (info: ViewableItems) => void;
};

/** Tells the widgets of a list which of them are on screen, without drawing any of them again. */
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
      // One that subscribes again is told last.
      listeners.delete(listener);
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    onViewableItemsChanged({ changed, viewableItems }) {
      for (const token of [...changed, ...viewableItems]) {
        // A copy, as a listener may leave while it is told.
        for (const listener of [...listeners]) listener(token);
      }
    },
  };
}
