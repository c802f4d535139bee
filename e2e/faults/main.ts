import { appendFileSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright';
import { browserOptions, PREVIEW_ORIGIN, SERVICES_ORIGIN } from '../../scripts/settings.mjs';
import type { Journey } from './Journey.ts';
import { JOURNEYS } from './journeys/all.ts';
import { plan } from './plan.ts';
import { type Course, findCourse, replay } from './replay.ts';
import { type Cell, describe, hasFailed, tableOf } from './report.ts';

const { values: options } = parseArgs({
  options: {
    journey: { type: 'string', default: '' },
    request: { type: 'string', default: '' },
    fault: { type: 'string', default: '' },
    all: { type: 'boolean', default: false },
    list: { type: 'boolean', default: false },
    resume: { type: 'boolean', default: false },
    jobs: { type: 'string', default: '4' },
    out: { type: 'string', default: 'dist/faults' },
  },
});

async function inParallel<Job>(jobs: readonly Job[], work: (job: Job) => Promise<void>) {
  const waiting = [...jobs];
  const hands = Array.from({ length: Number(options.jobs) }, async () => {
    for (let job = waiting.shift(); job; job = waiting.shift()) await work(job);
  });
  await Promise.all(hands);
}

const browser = await chromium.launch(browserOptions(process.env.CHROMIUM));
const surroundings = {
  browser,
  preview: process.env.PREVIEW_URL ?? PREVIEW_ORIGIN,
  services: SERVICES_ORIGIN,
  pictures: options.out,
};

const chosen = JOURNEYS.filter(({ name }) => name.includes(options.journey));
const found = new Map<Journey, Course>();
await inParallel(chosen, async journey => {
  try {
    found.set(journey, await findCourse(journey, surroundings));
  } catch (failure) {
    process.exitCode = 1;
    console.log(`✗ ${journey.name} fails without any fault: ${failure}`);
  }
});
// Restores the table's order, as the runs end in any order.
const courses = new Map([...found].sort(([one], [other]) => chosen.indexOf(one) - chosen.indexOf(other)));

if (options.list) {
  for (const [{ name }, { requests }] of courses) {
    console.log([name, ...[...requests].map(([request, times]) => `    ${times} × ${request}`)].join('\n'));
  }
} else {
  await meetFaults();
}
await browser.close();

async function meetFaults() {
  const log = join(options.out, 'cells.jsonl');
  mkdirSync(options.out, { recursive: true });
  if (!options.resume) rmSync(log, { force: true });
  const lines = existsSync(log) ? readFileSync(log, 'utf8').split('\n').filter(Boolean) : [];
  const cells: Cell[] = lines.map(line => JSON.parse(line));
  const jobs = plan(courses, options).filter(
    ({ journey, request, fault }) =>
      !cells.some(cell => cell.journey === journey.name && cell.request === request && cell.fault === fault),
  );
  console.log(`${courses.size} journeys, ${jobs.length} faults to meet`);

  await inParallel(jobs, async ({ journey, course, request, fault }) => {
    const attempt = () => replay(journey, course, request, fault, surroundings);
    let outcome = await attempt();
    // Tries once more, as the request may have come too late, or the machine may have been busy.
    if (outcome.failure || !outcome.hits) outcome = await attempt();
    // If the fault never occurred, something else stopped the journey.
    if (!outcome.hits) outcome.letters.clear();
    const sound = journey.sound?.[request];
    const cell: Cell = {
      ...outcome,
      journey: journey.name,
      request,
      fault,
      letters: [...outcome.letters].join(''),
    };
    if (sound?.[fault] || sound?.['*']) {
      cell.letters = cell.letters.replace(/[QXL]/g, '');
      cell.wayOn = undefined;
    }
    cells.push(cell);
    appendFileSync(log, `${JSON.stringify(cell)}\n`);
    if (hasFailed(cell)) console.log(describe(cell));
    if (cells.length % 50 === 0) console.log(`${cells.length} met`);
  });

  const report = tableOf(cells);
  console.log(report);
  writeFileSync(join(options.out, 'report.txt'), report);
  if (cells.some(hasFailed)) process.exitCode = 1;
}
