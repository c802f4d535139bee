import { useEffect } from 'react';

/** An impatient second press comes up to so many ms after the first, or after what it lands on. */
const IMPATIENCE_MS = 1200;
/** How far it may be from the first. */
const REACH = 48;
/** The status bar and the row below it: who presses its back arrow again wants to go back further. */
const HEADER_HEIGHT = 100;

let latest = { x: 0, y: 0, at: 0 };
/** When something else appeared beneath the finger. */
let changedAt = 0;

/** Whether a press counts. One where the last one was is still meant for what lay there before. */
export function takePress(x: number, y: number) {
  const at = Date.now();
  const isNear = Math.hypot(x - latest.x, y - latest.y) < REACH;
  const isUnread = isNear && y > HEADER_HEIGHT && at - changedAt < IMPATIENCE_MS;
  latest = { x, y, at };
  if (!isUnread) changedAt = 0;
  return !isUnread;
}

function noteChange() {
  const now = Date.now();
  if (now - latest.at < IMPATIENCE_MS) changedAt = now;
}

/**
 * For whatever covers what was there, be it a screen, a sheet, a dialog or a page's spinner: right after it
 * has come or gone, a second press where the last one was does nothing.
 */
export function useCovers(isCovering = true) {
  useEffect(() => {
    if (!isCovering) return;
    noteChange();
    return noteChange;
  }, [isCovering]);
}
