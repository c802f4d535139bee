/** The entries of a list from outside, without its gaps; none if it isn't a list. */
export const entriesOf = <Entry>(list: readonly Entry[] | null | undefined): Entry[] =>
  Array.isArray(list) ? list.filter(Boolean) : [];
