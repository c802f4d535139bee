/** The host's value without its nulls. */
export type Known<Value> = Value extends null
  ? undefined
  : Value extends object
    ? { [Key in keyof Value]: Known<Value[Key]> }
    : Value;

const withoutNull = (_key: string, value: unknown) => value ?? undefined;

/**
 * Everything that the host hands over comes through here. What it doesn't know, one host leaves out and another
 * sends as null: the app finds nothing there, in both cases.
 */
export const fromHost = <Value>(value: Value): Known<Value> =>
  JSON.parse(JSON.stringify(value ?? null), withoutNull);

/** The same for a record that comes as JSON text; undefined when the text can't be read. */
export function recordFromHost<Fields extends object>(text: string): Partial<Fields> | undefined {
  try {
    const record = JSON.parse(text, withoutNull);
    return typeof record === 'object' ? record : undefined;
  } catch {
    return undefined;
  }
}
