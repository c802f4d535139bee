const KEY = 'app_nudge_closed';

/** The tab's session storage, which a browser may deny. */
function sessionStore() {
  try {
    return globalThis.sessionStorage as Storage | undefined;
  } catch {
    return undefined;
  }
}

export const appNudgeClosedForSession = () => sessionStore()?.getItem(KEY) === 'true';
export const closeNudgeForSession = () => sessionStore()?.setItem(KEY, 'true');
