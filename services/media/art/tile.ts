import { areaAt, BLOCK, nameOfStreet, placeOfStreet } from '../../streets.ts';
import { box, chanceFor, line } from './paint.ts';

const SIDE = 256;

const longitudeOf = (x: number, tiles: number) => (x / tiles) * 360 - 180;
const latitudeOf = (y: number, tiles: number) =>
  (Math.atan(Math.sinh(Math.PI * (1 - (2 * y) / tiles))) * 180) / Math.PI;

const CALM = { park: '#cfe3c4', pond: '#b9d9e8', plain: '#efe7db' };
const HOUSES = ['#e7dccd', '#eadfd4', '#e3d8c9', '#ecdccb'];

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, at) => from + at);

/** A tile of the map, whose streets and blocks continue on the next one. */
export function tile(zoom: number, x: number, y: number) {
  const tiles = 2 ** zoom;
  const [west, east] = [longitudeOf(x, tiles), longitudeOf(x + 1, tiles)];
  const [north, south] = [latitudeOf(y, tiles), latitudeOf(y + 1, tiles)];
  const toX = (lng: number) => ((lng - west) / (east - west)) * SIDE;
  const toY = (lat: number) => ((north - lat) / (north - south)) * SIDE;

  const blocks = (east - west) / BLOCK;
  // From far away only the ground is drawn.
  const isFar = blocks > 12;
  const rows = isFar ? [] : range(Math.floor(south / BLOCK) - 1, Math.ceil(north / BLOCK) + 1);
  const columns = isFar ? [] : range(Math.floor(west / BLOCK) - 2, Math.ceil(east / BLOCK) + 2);
  const rowY = (at: number) => toY(placeOfStreet('across', at));
  const columnX = (at: number) => toX(placeOfStreet('down', at));
  const block = SIDE / blocks;
  const street = Math.max(3, block * 0.09);
  const widthOf = (at: number) => (at % 4 ? street : street * 1.7);

  const ground = rows.flatMap(row =>
    columns.map(column => {
      const chance = chanceFor(`${row}/${column}`);
      const [left, right] = [columnX(column), columnX(column + 1)];
      const [top, bottom] = [rowY(row + 1), rowY(row)];
      const kind = chance();
      const [width, height] = [right - left, bottom - top];
      if (kind < 0.12) return box(left, top, width, height, CALM.park);
      if (kind < 0.15) return box(left, top, width, height, CALM.pond);
      return [0, 1, 2, 3, 4, 5]
        .map(at => {
          const house = [width * (0.2 + chance() * 0.06), height * (0.24 + chance() * 0.12)] as const;
          return box(
            left + width * (0.13 + (at % 3) * 0.27),
            top + height * (at < 3 ? 0.12 : 0.54),
            ...house,
            HOUSES[Math.floor(chance() * HOUSES.length)] as string,
            2,
          );
        })
        .join('');
    }),
  );

  const roads = [
    ...rows.map(at => ({ d: `M-9 ${rowY(at)}H${SIDE + 9}`, width: widthOf(at) })),
    ...columns.map(at => ({ d: `M${columnX(at)} -9V${SIDE + 9}`, width: widthOf(at) })),
  ];

  const area = areaAt((north + south) / 2, (west + east) / 2);
  const size = Math.min(13, block * 0.085);
  const write = (text: string, at: string) =>
    `<text transform="${at}" text-anchor="middle" dy=".35em" font-family="sans-serif" font-size="${size}" fill="#7a6b70" stroke="#fff" stroke-width="3" paint-order="stroke">${text}</text>`;
  const names =
    area && block > 60
      ? rows.flatMap(row =>
          columns.map(column =>
            // The names of streets and places alternate, so that they don't overlap.
            (row + column) % 2
              ? write(
                  nameOfStreet(area, 'across', row),
                  `translate(${(columnX(column) + columnX(column + 1)) / 2} ${rowY(row)})`,
                )
              : write(
                  nameOfStreet(area, 'down', column),
                  `translate(${columnX(column)} ${(rowY(row) + rowY(row + 1)) / 2}) rotate(-90)`,
                ),
          ),
        )
      : [];

  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${SIDE}" height="${SIDE}" viewBox="0 0 ${SIDE} ${SIDE}">`,
    box(0, 0, SIDE, SIDE, CALM.plain),
    ...ground,
    ...roads.map(({ d, width }) => line(d, '#ddd1c2', width + 2)),
    ...roads.map(({ d, width }) => line(d, '#ffffff', width)),
    ...names,
    '</svg>',
  ].join('');
}
