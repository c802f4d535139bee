/** Waits for the work, but no longer than this; the work itself goes on. */
export function atMost(milliseconds: number, work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise(resolve => {
    timer = setTimeout(resolve, milliseconds);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}
