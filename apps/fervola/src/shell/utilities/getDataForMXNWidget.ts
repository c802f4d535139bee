type Placed<Tile> = Tile & { tileWidgetIndex?: number };

/** Arranges a grid's tiles into columns, each tile with its place; without a grid every tile is a column. */
export function getDataForMXNWidget<Tile extends object>(
  rows?: number | null,
  columns?: number | null,
  tiles?: readonly Tile[] | null,
): Placed<Tile>[][] {
  if (!tiles) return [];
  if (!rows || !columns) return tiles.map(tile => [tile]);
  const groups: Placed<Tile>[][] = tiles.slice(0, columns).map(() => []);
  tiles.forEach((tile, index) => {
    groups[index % columns]?.push({ ...tile, tileWidgetIndex: index });
  });
  return groups;
}
