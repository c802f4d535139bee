type Point = readonly [x: number, y: number];

const at = (...numbers: number[]) => numbers.map(number => Number(number.toFixed(2))).join(' ');

const onCircle = (x: number, y: number, radius: number, turn: number): Point => [
  x + radius * Math.sin(2 * Math.PI * turn),
  y - radius * Math.cos(2 * Math.PI * turn),
];

/** A closed shape with soft corners. */
export function softShape(corners: readonly Point[], softness: number) {
  const towards = ([x, y]: Point, [toX, toY]: Point): Point => {
    const share = Math.min(0.5, softness / Math.hypot(toX - x, toY - y));
    return [x + (toX - x) * share, y + (toY - y) * share];
  };
  const sides = corners.map((corner, index) => {
    const before = corners.at(index - 1) ?? corner;
    const after = corners[index + 1] ?? corners[0] ?? corner;
    return `${index ? 'L' : 'M'}${at(...towards(corner, before))}Q${at(...corner, ...towards(corner, after))}`;
  });
  return `${sides.join('')}Z`;
}

export const disc = (x: number, y: number, radius: number) =>
  `M${at(x - radius, y)}a${at(radius, radius)} 0 1 0 ${at(2 * radius, 0)}a${at(radius, radius)} 0 1 0 ${at(-2 * radius, 0)}Z`;

export function star(x: number, y: number, radius: number, { points = 5, depth = 0.5, flatness = 1 } = {}) {
  const corners = Array.from({ length: 2 * points }, (_, index) => {
    const reach = index % 2 ? radius * (1 - depth) : radius;
    const [cornerX, cornerY] = onCircle(0, 0, reach, index / (2 * points));
    return [x + cornerX, y + cornerY * flatness] as const;
  });
  return softShape(corners, (radius * 0.8) / points);
}

const WAVES = 12;

/** The round badge with waves around its edge. */
export function scallop(x: number, y: number, radius: number) {
  const inner = radius * 0.91;
  const bend = inner * Math.sin(Math.PI / WAVES) * 1.22;
  const ends = Array.from({ length: WAVES }, (_, index) => onCircle(x, y, inner, (index + 0.5) / WAVES));
  const start = onCircle(x, y, inner, -0.5 / WAVES);
  return `M${at(...start)}${ends.map(end => `A${at(bend, bend)} 0 0 1 ${at(...end)}`).join('')}Z`;
}

/** A percent sign as high as `size`. */
export function percent(x: number, y: number, size: number) {
  const place = (dx: number, dy: number): Point => [x + dx * size, y + dy * size];
  const stroke = softShape(
    [place(0.26, -0.5), place(0.42, -0.42), place(-0.26, 0.5), place(-0.42, 0.42)],
    size * 0.07,
  );
  return stroke + disc(...place(-0.29, -0.26), size * 0.19) + disc(...place(0.29, 0.26), size * 0.19);
}
