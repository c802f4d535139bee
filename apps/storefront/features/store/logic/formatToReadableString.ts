const STEPS = [
  [1e9, ' B'],
  [1e6, ' M'],
  [1e3, ' k'],
] as const;

/** Shortens a large number, as to "1.3 k"; a text that doesn't begin with a number stays as it is. */
export function formatToReadableString<Value extends number | string>(value: Value) {
  const number = typeof value === 'number' ? value : Number.parseFloat(value);
  if (Number.isNaN(number)) return String(value);
  const step = STEPS.find(([size]) => number >= size);
  return step ? Number((number / step[0]).toFixed(1)) + step[1] : String(number);
}
