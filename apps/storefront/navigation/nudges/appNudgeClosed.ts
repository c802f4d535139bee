const KEY = 'app_nudge_closed';

/** Only a browser has one, and may refuse it. */
function sessionStore() {
  try {
    return globalThis.sessionStorage as Storage | undefined;
  } catch {
    return undefined;
  }
}

export const appNudgeClosedForSession = () => sessionStore()?.getItem(KEY) === 'true';
export const closeNudgeForSession = () => sessionStore()?.setItem(KEY, 'true');
