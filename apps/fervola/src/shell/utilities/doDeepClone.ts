export function doDeepClone<Value>(value: Value): Value {
  try {
    return structuredClone(value);
  } catch {
    // `structuredClone` is missing on some phones, and refuses records that hold functions.
    return copy(value) as Value;
  }
}

function copy(value: unknown): unknown {
  if (value === undefined || value === null) return null;
  if (Array.isArray(value)) return value.map(copy);
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, copy(member)]));
}
