import { useSyncExternalStore } from 'react';
import { LocalCartManager } from './LocalCartManager';

/** The shopper's note to a seller, and its setter. The note is kept until the app ends. */
export function useCartInstructions(storeId: string) {
  const manager = LocalCartManager.getInstance();
  const text = useSyncExternalStore(manager.subscribe, () => manager.state.instructions[storeId] ?? '');
  const setText = (instruction: string) =>
    manager.dispatch({ type: 'UPDATE_CART_INSTRUCTION', payload: { storeId, instruction } });
  return [text, setText] as const;
}
