/** The index, or -1 when it is out of the list's range. */
export function checkWithinRange(index: number, list?: readonly unknown[] | null) {
  return list && index >= 0 && index < list.length ? index : -1;
}
