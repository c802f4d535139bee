type Fields = Readonly<Record<string, unknown>>;

/** Whether two records have the same fields with identical values. */
export function areObjectsEqual(one: Fields, other: Fields) {
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every(key => Object.hasOwn(other, key) && one[key] === other[key])
  );
}
