/** Those who want to hear of a change. `subscribe` is as `useSyncExternalStore` expects it. */
export function createListeners() {
  const listeners = new Set<() => void>();
  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    tell() {
      // A copy, as a listener may bring or remove others.
      for (const listener of [...listeners]) listener();
    },
  };
}
