/** Runs `fn` once per burst of calls: `wait` ms after its end or, with `immediate`, at its start. */
export function debounce<Args extends unknown[]>(
  fn: (...args: Args) => unknown,
  wait: number,
  immediate = false,
) {
  let pending: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const startsBurst = immediate && pending === undefined;
    clearTimeout(pending);
    pending = setTimeout(() => {
      pending = undefined;
      if (!immediate) fn(...args);
    }, wait);
    if (startsBurst) fn(...args);
  };
}
