/** The entries of a list that came from outside: none when it is no list, and without the gaps that a slip leaves. */
export const entriesOf = <Entry>(list: readonly Entry[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];
