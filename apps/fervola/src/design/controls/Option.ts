/** One of a group's options; the caller's own fields travel along. */
export type Option = {
  id?: string | number;
  /** The group that the option belongs to. */
  parentId?: string | number;
  label?: string | null;
};

/** The chosen options by group: `{ cuisines: { thai: true } }`. */
export type SelectionMap = Partial<Record<string, Partial<Record<string, boolean>>>>;

export const isMarked = ({ id = '', parentId = '' }: Option, map?: SelectionMap | null) =>
  map?.[parentId]?.[id] ?? false;

/** Options without an id or a group can't be distinguished, so they are left out. */
export const isOption = <T extends Option>(item?: T | null): item is T => !!item?.id && !!item.parentId;
