import { Logger } from './Logger';

const saves = new Set<Promise<unknown>>();

/** Resolves once all changes so far are stored. Wait for it before the page goes away. */
export const whenSaved = () => Promise.all(saves);

/**
 * Returns a function that schedules a save. A burst of changes is written once, on the next tick; a change
 * during a write is written after it.
 */
export function saveOnNextTick(save: () => Promise<unknown>): () => void {
  let last: Promise<unknown> | undefined;
  let isAsked = false;

  async function run(before = last) {
    await new Promise(resolve => setTimeout(resolve, 0));
    await before;
    isAsked = false;
    await save();
  }

  return () => {
    if (isAsked) return;
    isAsked = true;
    const saving: Promise<unknown> = run()
      .catch(Logger.recordError)
      .then(() => saves.delete(saving));
    saves.add(saving);
    last = saving;
  };
}
