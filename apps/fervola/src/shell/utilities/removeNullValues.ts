type Given<Fields> = { [Key in keyof Fields as Exclude<Key, '__typename'>]?: NonNullable<Fields[Key]> };

/** Turns a style record of the server into a style. */
export function removeNullValues<Fields extends object>(record?: Fields | null): Given<Fields> {
  const entries = Object.entries(record ?? {});
  return Object.fromEntries(
    entries.filter(([key, value]) => key !== '__typename' && value != null),
  ) as Given<Fields>;
}
