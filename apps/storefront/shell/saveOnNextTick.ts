import { Logger } from './Logger';

/**
 * Returns a function that schedules a save. A burst of changes is written once, on the next tick; a change
 * during a write is written after it.
 */
export function saveOnNextTick(save: () => Promise<unknown>): () => void {
  let isAsked = false;
  let isSaving = false;

  async function run() {
    isAsked = false;
    isSaving = true;
    try {
      await save();
    } catch (error) {
      Logger.recordError(error);
    }
    isSaving = false;
    if (isAsked) setTimeout(run, 0);
  }

  return () => {
    if (!isAsked && !isSaving) setTimeout(run, 0);
    isAsked = true;
  };
}
