/** Runs `task` once touches and screen changes leave time for it. Returns how to call it off. */
export function afterInteractions(task: () => void) {
  // Safari has no idle time to offer.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task, 50);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(task, { timeout: 1000 });
  return () => cancelIdleCallback(idle);
}
