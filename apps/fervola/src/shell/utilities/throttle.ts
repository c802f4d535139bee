/** Runs `fn` at most once per `wait` ms; calls in between are dropped. */
export function throttle<Args extends unknown[]>(fn: (...args: Args) => unknown, wait: number) {
  let isWaiting = false;
  return (...args: Args) => {
    if (isWaiting) return;
    isWaiting = true;
    setTimeout(() => {
      isWaiting = false;
    }, wait);
    fn(...args);
  };
}
