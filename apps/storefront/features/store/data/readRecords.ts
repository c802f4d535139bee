/** The entries of a server's list that can be told apart; a list that isn't there is an empty one. */
export const readRecords = <Item extends { id: string }>(list: Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter(item => item?.id) : [];
