/**
 * Group → chosen options, as the listing queries take them. Every key counts as chosen, whatever its value.
 */
export function getFilterObject(selection: Record<string, Record<string, unknown> | undefined>) {
  const groups = Object.entries(selection).map(([group, options]) => {
    const chosen = Object.keys(options ?? {}).map(value => ({ value }));
    return [group, chosen] as const;
  });
  return Object.fromEntries(groups.filter(([, chosen]) => chosen.length));
}
