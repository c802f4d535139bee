/** Waits for the work, but at most this long; the work itself continues. */
export function atMost(milliseconds: number, work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise(resolve => {
    timer = setTimeout(resolve, milliseconds);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
