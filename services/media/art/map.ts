import { box, type Chance, chanceFor, line, oval, path } from './paint.ts';
import { type Size, svg } from './scene.ts';

const road = (d: string, width: number) => line(d, '#e3d9cc', width + 4) + line(d, '#ffffff', width);

const grid = (chance: Chance) => {
  const across = Array.from(
    { length: 13 },
    (_, at) => `M-620 ${-360 + at * 62 + chance() * 14}L620 ${-330 + at * 62 + chance() * 14}`,
  );
  const down = Array.from(
    { length: 17 },
    (_, at) => `M${-620 + at * 78 + chance() * 20} -420L${-580 + at * 78 + chance() * 20} 420`,
  );
  return [...across, ...down].map(d => road(d, 5)).join('');
};

/** An invented town, always the same for a location, with a pin for each marker. */
export function map({ center, size, markers }: { center: string; size: Size; markers: number }) {
  const chance = chanceFor(center);
  const [x, y] = [(chance() - 0.5) * 300, (chance() - 0.5) * 200];
  const pins = Array.from({ length: Math.max(1, markers) }, (_, at) => {
    const [px, py] = at ? [(chance() - 0.5) * 220, (chance() - 0.5) * 160] : [0, 0];
    return (
      oval(px, py, 13, 4, '#241826', 'opacity=".25"') +
      path(
        `M${px} ${py}C${px - 8} ${py - 18} ${px - 24} ${py - 26} ${px - 24} ${py - 46}a24 24 0 0 1 48 0C${px + 24} ${py - 26} ${px + 8} ${py - 18} ${px} ${py}Z`,
        '#f15700',
      ) +
      oval(px, py - 46, 9, 9, '#ffffff')
    );
  });
  return svg(
    size,
    box(-900, -900, 1800, 1800, '#f3ede4') +
      box(x - 70, y - 150, 150, 104, '#cfe3c4', 14) +
      box(-x, -y + 60, 110, 80, '#d9e8cf', 14) +
      line(`M-640 ${y + 120}C-260 ${y + 40} 80 ${y + 210} 640 ${y + 60}`, '#b9d9e8', 46) +
      grid(chance) +
      road(`M-640 ${-y}L640 ${y + 30}`, 15) +
      road(`M${-x} -420L${x * 0.4} 420`, 12) +
      pins.join(''),
  );
}
