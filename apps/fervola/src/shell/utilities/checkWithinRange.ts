/** The index, or -1 when the list has no such place. */
export function checkWithinRange(index: number, list?: readonly unknown[] | null) {
  return list && index >= 0 && index < list.length ? index : -1;
}
