/**
 * Draws the videos beside this file: `node services/media/videos/draw.ts`. Needs ffmpeg and rsvg-convert, so
 * the results are kept in the repository.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chanceFor, leaf, lighter, line, oval, Painter, path, place, smooth } from '../art/paint.ts';
import { PALETTES } from '../art/palettes.ts';
import { svg, THINGS } from '../art/scene.ts';

const SIZE = { width: 432, height: 768 };
const FRAMES = 120;
const TURN = Math.PI * 2;

type Clip = { palette: number; draw: (paint: Painter, time: number) => string };

const room = (paint: Painter, tone: string, floor: string) =>
  `<rect x="-220" y="-360" width="440" height="720" fill="${paint.radial(
    [
      [0, lighter(tone, 0.3)],
      [1, tone],
    ],
    [0.4, 0.4],
    0.8,
  )}"/>` +
  `<rect x="-220" y="118" width="440" height="260" fill="${paint.linear([
    [0, floor],
    [1, lighter(floor, 0.2)],
  ])}"/>`;

/** A value that completes one cycle per video, so that its end matches its beginning. */
const swing = (time: number, phase = 0) => Math.sin((time + phase) * TURN);

function drifting(
  count: number,
  time: number,
  draw: (x: number, y: number, at: number, turn: number) => string,
) {
  const chance = chanceFor(`drift ${count}`);
  return Array.from({ length: count }, (_, at) => {
    const [x, start, sway] = [(chance() - 0.5) * 420, chance(), chance()];
    const fallen = (start + time) % 1;
    return draw(x + swing(time, sway) * 26, -390 + fallen * 780, at, (time + sway) * 360);
  }).join('');
}

const CLIPS: Record<string, Clip> = {
  potter: {
    palette: 7,
    draw: (paint, time) => {
      const open = (1 - Math.cos(time * TURN)) / 2;
      const outline = [
        [34 + 22 * open, 96 + 84 * open],
        [30 - 8 * open, 84 + 70 * open],
        [58 + 6 * open, 50 + 30 * open],
        [62, 26],
        [46, 0],
      ] as const;
      const body = paint.vessel(outline);
      const clip = paint.clip(`<path d="${body}"/>`);
      const rings = Array.from({ length: 13 }, (_, at) =>
        line(`M-80 ${-at * 15 + ((time * 8) % 1) * 15}q80 16 160 0`, '#6b3a22', 1.6, 'opacity=".24"'),
      ).join('');
      const marks = [0, 0.25, 0.5, 0.75].map(part => {
        const turn = (time * 4 + part) * TURN;
        return oval(Math.cos(turn) * 92, 8 + Math.sin(turn) * 20, 9, 3.4, '#4f3a2e', 'opacity=".5"');
      });
      const [, top = 100] = outline[0];
      return (
        room(paint, '#6d4332', '#3f2a24') +
        place(
          paint.shadow(0, 40, 150, 30, 0.5) +
            oval(0, 18, 122, 29, '#5b4436') +
            oval(0, 8, 122, 29, paint.face('#a48672')) +
            marks.join('') +
            oval(0, 0, 46, 10, '#8f4f30') +
            path(body, paint.round('#b86a43')) +
            `<g clip-path="${clip}">${rings}</g>` +
            oval(0, -top, outline[0][0], outline[0][0] * 0.2, '#d99a70') +
            oval(0, -top + 2, outline[0][0] - 6, outline[0][0] * 0.2 - 3, '#6b3a22'),
          swing(time * 4) * 1.2,
          120,
          1.35,
        )
      );
    },
  },
  petals: {
    palette: 3,
    draw: (paint, time) =>
      room(paint, '#f1cfca', '#dba59e') +
      drifting(14, time, (x, y, at, turn) =>
        place(leaf(18, 8, at % 2 ? '#d9637a' : '#f3b3b9', false), x, y, 1, turn),
      ) +
      place(THINGS.bouquet?.(paint) ?? '', 0, 190, 1.55, swing(time) * 1.6) +
      drifting(9, time, (x, y, at, turn) =>
        place(leaf(26, 11, at % 2 ? '#e88a96' : '#ffffff', false), x, y, 1, -turn),
      ),
  },
  steam: {
    palette: 0,
    draw: (paint, time) => {
      const mist = paint.linear([
        [0, '#ffffff', 0],
        [0.5, '#ffffff', 0.3],
        [1, '#ffffff', 0.1],
      ]);
      const curls = [-26, 4, 32].map((x, at) => {
        const points = Array.from({ length: 14 }, (_, step) => {
          const bend = Math.sin((step * 0.11 - time * 2 + at * 0.3) * TURN);
          return [x + bend * (3 + step * 1.7), -152 - step * 13] as const;
        });
        return path(
          smooth(points),
          'none',
          `stroke="${mist}" stroke-width="${13 + at * 3}" stroke-linecap="round"`,
        );
      });
      return (
        room(paint, '#7a4a38', '#523127') + place(`${THINGS.mug?.(paint)}${curls.join('')}`, -8, 180, 1.5)
      );
    },
  },
  evening: {
    palette: 6,
    draw: (paint, time) =>
      room(paint, '#213c44', '#2b2a30') +
      drifting(16, 1 - time, (x, y, at) =>
        oval(
          x,
          y,
          9 + (at % 4) * 5,
          9 + (at % 4) * 5,
          '#ffcf7d',
          `opacity="${0.1 + 0.06 * swing(time, at / 16)}"`,
        ),
      ) +
      oval(
        0,
        -80,
        190,
        180,
        paint.radial([
          [0, '#ffdf9f', 0.4 + 0.05 * swing(time * 2)],
          [1, '#ffdf9f', 0],
        ]),
      ) +
      place(THINGS.table?.(paint) ?? '', 0, 196, 1.3),
  },
};

for (const [name, { palette, draw }] of Object.entries(CLIPS)) {
  const folder = mkdtempSync(join(tmpdir(), 'clip-'));
  for (let frame = 0; frame < FRAMES; frame += 1) {
    const paint = new Painter(PALETTES[palette] as Painter['palette'], chanceFor(name));
    const shapes = draw(paint, frame / FRAMES);
    const file = join(folder, String(frame).padStart(3, '0'));
    writeFileSync(`${file}.svg`, svg(SIZE, shapes, paint.defs));
    execFileSync('rsvg-convert', [`${file}.svg`, '-o', `${file}.png`]);
  }
  const target = new URL(`${name}.mp4`, import.meta.url).pathname;
  execFileSync('ffmpeg', [
    '-loglevel',
    'error',
    '-y',
    '-framerate',
    '24',
    '-i',
    join(folder, '%03d.png'),
    '-c:v',
    'libx264',
    '-pix_fmt',
    'yuv420p',
    '-crf',
    '27',
    '-preset',
    'slow',
    '-movflags',
    '+faststart',
    target,
  ]);
  execFileSync('ffmpeg', [
    '-loglevel',
    'error',
    '-y',
    '-i',
    join(folder, '000.png'),
    '-q:v',
    '5',
    target.replace('mp4', 'jpg'),
  ]);
  rmSync(folder, { recursive: true });
}
