type Tree = Record<string, unknown>;

const isGroup = (value: unknown): value is Tree => typeof value === 'object' && value !== null;

/** Replaces in `base`, in place, every text that `override` has too; keys that `base` lacks are ignored. */
export function mergeLocalization<T extends object>(base: T, override: unknown): T {
  if (!isGroup(override)) return base;
  const tree = base as Tree;
  for (const key of Object.keys(tree)) {
    if (!Object.hasOwn(override, key)) continue;
    const known = tree[key];
    tree[key] = isGroup(known) ? mergeLocalization(known, override[key]) : override[key];
  }
  return base;
}
