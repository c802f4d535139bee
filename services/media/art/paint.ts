/**
 * A small drawing kit: seeded random numbers, colour mixing, and a painter that collects gradients while it
 * draws.
 */

export type Chance = () => number;

export function chanceFor(text: string): Chance {
  let state = 2166136261;
  for (const letter of text) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export const pick = <Item>(list: readonly Item[], chance: Chance) =>
  list[Math.floor(chance() * list.length)] as Item;

const channels = (hex: string) => [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16));

export function mix(from: string, to: string, share: number) {
  const target = channels(to);
  const mixed = channels(from).map((value, at) => Math.round(value + ((target[at] ?? 0) - value) * share));
  return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`;
}

export const lighter = (hex: string, share = 0.25) => mix(hex, '#fffaf2', share);
export const darker = (hex: string, share = 0.25) => mix(hex, '#241826', share);

export type Palette = {
  wall: string;
  floor: string;
  main: string;
  second: string;
  accent: string;
  leaf: string;
};

type Stop = readonly [offset: number, color: string, opacity?: number];
type Point = readonly [x: number, y: number];

export class Painter {
  readonly palette: Palette;
  readonly chance: Chance;
  private readonly definitions: string[] = [];

  constructor(palette: Palette, chance: Chance) {
    this.palette = palette;
    this.chance = chance;
  }

  get defs() {
    return `<defs>${this.definitions.join('')}</defs>`;
  }

  private define(write: (id: string) => string) {
    const id = `d${this.definitions.length}`;
    this.definitions.push(write(id));
    return `url(#${id})`;
  }

  private stops(stops: readonly Stop[]) {
    return stops
      .map(
        ([at, color, opacity = 1]) =>
          `<stop offset="${at}" stop-color="${color}" stop-opacity="${opacity}"/>`,
      )
      .join('');
  }

  linear(stops: readonly Stop[], [x1, y1]: Point = [0, 0], [x2, y2]: Point = [0, 1]) {
    return this.define(
      id =>
        `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${this.stops(stops)}</linearGradient>`,
    );
  }

  radial(stops: readonly Stop[], [cx, cy]: Point = [0.5, 0.5], r = 0.5) {
    return this.define(
      id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${this.stops(stops)}</radialGradient>`,
    );
  }

  clip(shape: string) {
    return this.define(id => `<clipPath id="${id}">${shape}</clipPath>`);
  }

  /** A round body, lit from the left. */
  round(color: string) {
    return this.linear(
      [
        [0, darker(color, 0.06)],
        [0.22, lighter(color, 0.34)],
        [0.5, color],
        [0.86, darker(color, 0.26)],
        [1, darker(color, 0.16)],
      ],
      [0, 0],
      [1, 0],
    );
  }

  /** A ball, lit from the upper left. */
  ball(color: string) {
    return this.radial(
      [
        [0, lighter(color, 0.5)],
        [0.45, color],
        [1, darker(color, 0.34)],
      ],
      [0.34, 0.28],
      0.8,
    );
  }

  /** A flat surface in soft light. */
  face(color: string) {
    return this.linear(
      [
        [0, lighter(color, 0.16)],
        [1, darker(color, 0.12)],
      ],
      [0, 0],
      [1, 1],
    );
  }

  shadow(x: number, y: number, width: number, height = width * 0.16, strength = 0.36) {
    const fill = this.radial([
      [0, '#2a1a24', strength],
      [0.55, '#2a1a24', strength * 0.45],
      [1, '#2a1a24', 0],
    ]);
    return `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${fill}"/>`;
  }

  /** A fill that looks like printed cloth. */
  cloth(ground: string, ink: string, kind = this.chance()) {
    const second = mix(ground, ink, 0.45);
    const prints = [
      // Block-printed flowers
      `<g fill="${ink}"><circle cx="12" cy="12" r="2.2"/>${[0, 72, 144, 216, 288]
        .map(
          turn =>
            `<ellipse cx="12" cy="6.4" rx="2" ry="3.4" transform="rotate(${turn} 12 12)" opacity=".85"/>`,
        )
        .join(
          '',
        )}<circle cx="0" cy="0" r="1.6"/><circle cx="24" cy="0" r="1.6"/><circle cx="0" cy="24" r="1.6"/><circle cx="24" cy="24" r="1.6"/></g>`,
      // Stripes
      `<rect width="5" height="24" fill="${ink}" opacity=".8"/><rect x="12" width="1.6" height="24" fill="${second}"/><rect x="16" width="1.6" height="24" fill="${second}"/>`,
      // Ikat diamonds
      `<path d="M12 2 22 12 12 22 2 12Z" fill="${ink}" opacity=".82"/><path d="M12 7 17 12 12 17 7 12Z" fill="${ground}"/><circle cx="12" cy="12" r="1.7" fill="${ink}"/>`,
      // Checks
      `<rect width="24" height="8" fill="${ink}" opacity=".34"/><rect width="8" height="24" fill="${ink}" opacity=".34"/>`,
      // Sprigs
      `<g stroke="${ink}" stroke-width="1.3" fill="${ink}" stroke-linecap="round"><path d="M6 20Q9 13 7 7" fill="none"/><ellipse cx="10.5" cy="12" rx="1.6" ry="3.4" transform="rotate(48 10.5 12)"/><ellipse cx="4.6" cy="13" rx="1.6" ry="3.2" transform="rotate(-44 4.6 13)"/><circle cx="18" cy="5" r="1.5"/></g>`,
    ];
    const print = prints[Math.floor(kind * prints.length) % prints.length];
    return this.define(
      id =>
        `<pattern id="${id}" width="24" height="24" patternUnits="userSpaceOnUse"><rect width="24" height="24" fill="${ground}"/>${print}</pattern>`,
    );
  }

  /**
   * A vessel made on a potter's wheel, by its outline: [half width, height above the ground] from the top
   * down.
   */
  vessel(outline: readonly Point[]) {
    const right = outline.map(([half, height]) => [half, -height] as const);
    const left = [...right].reverse().map(([x, y]) => [-x, y] as const);
    return `${smooth([...right]) + smooth(left, 'L')}Z`;
  }
}

/** A smooth line through the points. */
export function smooth(points: readonly Point[], begin = 'M') {
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))] as Point;
  let path = `${begin}${at(0)[0]} ${at(0)[1]}`;
  for (let index = 0; index < points.length - 1; index += 1) {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const bend = 0.17;
    path += `C${[
      from[0] + (to[0] - before[0]) * bend,
      from[1] + (to[1] - before[1]) * bend,
      to[0] - (after[0] - from[0]) * bend,
      to[1] - (after[1] - from[1]) * bend,
      ...to,
    ]
      .map(value => Math.round(value * 10) / 10)
      .join(' ')}`;
  }
  return path;
}

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
export const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
  more = '',
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${more}/>`;
export const line = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
export const place = (shapes: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${shapes}</g>`;

export function leaf(length: number, width: number, color: string, vein = true) {
  const shape = `M0 0C${width} ${-length * 0.3} ${width * 0.8} ${-length * 0.8} 0 ${-length}C${-width * 0.8} ${-length * 0.8} ${-width} ${-length * 0.3} 0 0Z`;
  return (
    path(shape, color) +
    path(
      `M0 0C${width} ${-length * 0.3} ${width * 0.8} ${-length * 0.8} 0 ${-length}Z`,
      darker(color, 0.16),
    ) +
    (vein ? line(`M0 0V${-length * 0.86}`, lighter(color, 0.3), 1, 'opacity=".6"') : '')
  );
}
