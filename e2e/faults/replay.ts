import { join } from 'node:path';
import type { Browser, BrowserContext, Page, Request, Route } from 'playwright';
import { SHOPPERS } from '../../services/seeds/shoppers.ts';
import { type FaultName, faultNamed, interruptionNamed } from './faults.ts';
import type { Interruption } from './interruptions.ts';
import type { Journey, Step } from './Journey.ts';
import { FAILURE, isBlank, lookAt, NONSENSE, offersWayOut, RETRY } from './look.ts';
import { isAgreement, keepPromises, type Promises } from './promises.ts';

type Surroundings = { browser: Browser; preview: string; services: string; pictures: string };

/** The kinds of failure, as letters in the report. */
export type Letter = 'E' | 'W' | 'S' | 'Q' | 'L' | 'X';
type WayOn = 'retry' | 'again' | 'in time' | 'offer' | 'back' | 'restart' | 'none';

export type Outcome = {
  letters: Set<Letter>;
  /** How often the fault occurred. */
  hits: number;
  /** The last place that the journey reached. */
  place: string;
  /** The texts on the screen when the journey stopped there. */
  stuck?: string[];
  /** How the journey continued once the fault was over. */
  wayOn?: WayOn;
  untruth?: string;
  errors: string[];
  /** Set when the replay itself failed. */
  failure?: string;
};

/** The result of a run without faults. */
export type Course = {
  requests: Map<string, number>;
  /** The requests that were answered with JSON. */
  json: Set<string>;
  /** The duration of the slowest step, in ms. */
  slowestStep: number;
  /** The number of steps before the one with which the shopper orders. */
  agreesAt: number;
};

const PICTURES = 'pictures';
const ANY_PICTURE = {
  headers: { 'access-control-allow-origin': '*', 'content-type': 'image/svg+xml' },
  body: '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"><rect width="300" height="300" fill="#a9b8a4"/></svg>',
};

/** In ms. A page that hangs would block the replay for ever, so it ends then. */
const LONGEST_REPLAY = 5 * 60_000;

let worlds = 0;

/** The request's name in the report, which is the same for requests that are alike to the shopper. */
function nameOf(request: Request) {
  const type = request.resourceType();
  if (type === 'image') return PICTURES;
  if (type === 'media') return 'clips';
  const { pathname } = new URL(request.url());
  if (pathname === '/graphql') return `graphql ${request.postDataJSON()?.operationName}`;
  // Removes times, and the ids of conversations and carts.
  return `${request.method()} ${pathname.replace(/\d{10,}/g, '*').replace(/\/(chat-[^/]*|[\da-f-]{36})/, '/*')}`;
}

const placeOf = (step: Step, page: Page) =>
  String(step.sees(page)).replace('.filter({ visible: true }).first()', '');

async function take({ does, sees }: Step, page: Page, patience: number) {
  // The element to press may itself be missing because of the fault.
  page.setDefaultTimeout(patience);
  await does?.(page);
  await sees(page).waitFor({ state: 'visible', timeout: patience });
}

async function open(journey: Journey, world: string, { browser, preview }: Surroundings) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    screen: { width: 1440, height: 900 },
    hasTouch: true,
  });
  const page = await context.newPage();
  return {
    context,
    page,
    async start() {
      await journey.before?.(page);
      const query = new URLSearchParams({ panel: 'none', theme: 'light', world, ...journey.open });
      await page.goto(`${preview}/?${query}`, { timeout: 60_000 });
      await page.waitForFunction(() => window.preview?.isAppOpen(), null, { timeout: 60_000 });
    },
  };
}

const works = (attempt: Promise<unknown> | undefined) =>
  attempt?.then(
    () => true,
    () => false,
  ) ?? false;

/** Runs a journey without any fault. */
export async function findCourse(journey: Journey, surroundings: Surroundings) {
  const { steps } = journey;
  const course: Course = { requests: new Map(), json: new Set(), slowestStep: 0, agreesAt: steps.length };
  let position = 0;
  const { context, page, start } = await open(journey, `course-${process.pid}-${++worlds}`, surroundings);
  const errors: string[] = [];
  const isOurs = (request: Request) =>
    request.url().startsWith(surroundings.services) &&
    request.method() !== 'OPTIONS' &&
    !request.url().includes('/preview/');
  page.on('pageerror', error => errors.push(String(error)));
  page.on('request', request => {
    if (!isOurs(request)) return;
    course.requests.set(nameOf(request), (course.requests.get(nameOf(request)) ?? 0) + 1);
    if (isAgreement(request)) course.agreesAt = Math.min(course.agreesAt, position);
  });
  page.on('response', answer => {
    const isJson = answer.headers()['content-type']?.includes('json');
    if (isJson && isOurs(answer.request())) course.json.add(nameOf(answer.request()));
  });

  try {
    await start();
    for (const step of steps) {
      const begun = Date.now();
      await take(step, page, 30_000);
      course.slowestStep = Math.max(course.slowestStep, Date.now() - begun);
      position += 1;
    }
    if (errors[0]) throw new Error(errors[0]);
    return course;
  } finally {
    await context.close();
  }
}

/** Applies a fault to one kind of request until it is switched off. */
async function breakRequest(
  context: BrowserContext,
  services: string,
  name: string,
  act: (route: Route) => Promise<unknown>,
  hear: (request: Request) => void,
) {
  const fault = { isOn: true, hits: 0, underWay: 0 };
  await context.route(
    url => url.href.startsWith(services) && !url.pathname.startsWith('/preview/'),
    async route => {
      const asked = nameOf(route.request());
      hear(route.request());
      // The services take long to draw pictures, so a single one is used unless pictures are what is tested.
      if (asked === PICTURES && asked !== name) return route.fulfill(ANY_PICTURE).catch(() => {});
      if (!fault.isOn || asked !== name) return route.continue().catch(() => {});
      fault.hits += 1;
      fault.underWay += 1;
      await act(route).catch(() => {});
      fault.underWay -= 1;
    },
  );
  return fault;
}

/** Delays the first answer until it is released. */
function holdAnswer() {
  let letGo = () => {};
  const end = new Promise<void>(resolve => {
    letGo = resolve;
  });
  const hold = {
    isOn: false,
    letGo,
    async act(route: Route) {
      if (hold.isOn) return route.continue();
      hold.isOn = true;
      const response = await route.fetch();
      await end;
      await route.fulfill({ response });
    },
  };
  return hold;
}

/** Collects messages, which show only briefly. */
function listen(page: Page) {
  const said = new Set<string>();
  const hear = (lines: string[]) => {
    for (const line of lines) if (FAILURE.test(line) || NONSENSE.test(line)) said.add(line);
  };
  const timer = setInterval(async () => {
    // Includes text further down the page, as a shopper scrolls.
    const text = await page
      .locator('body')
      .innerText()
      .catch(() => '');
    hear(text.split('\n'));
  }, 1200);
  return { said, hear, stop: () => clearInterval(timer) };
}

/** After an order, neither of the last two steps may offer the same thing for sale again. */
async function takeLast(steps: readonly Step[], page: Page) {
  for (const one of steps.slice(-2)) await works(take(one, page, 2500));
}

/** Looks for a way to reach this step once the fault is over, starting with the easiest. */
async function findWayOn(
  journey: Journey,
  step: Step,
  page: Page,
  { hasOrdered, allowAnother }: Promises,
): Promise<WayOn> {
  const steps = journey.steps.slice(0, journey.steps.indexOf(step) + 1);
  const arrives = (timeout: number) => works(step.sees(page).waitFor({ state: 'visible', timeout }));
  const goes = async (patience: number) => {
    if (await hasOrdered()) {
      await takeLast(steps, page);
      allowAnother();
    }
    for (const one of steps) await take(one, page, patience);
  };

  const retry = page.getByRole('button', { name: RETRY }).filter({ visible: true }).first();
  if (await retry.isVisible()) {
    await works(retry.click({ timeout: 2000 }));
    if (await arrives(8000)) return 'retry';
  }
  if (step.does && (await works(take(step, page, 6000)))) return 'again';
  if (await arrives(1000)) return 'in time';
  if ((await works(step.offers?.(page))) && (await arrives(8000))) return 'offer';

  for (let presses = 0; presses < 2; presses++) {
    await works(page.evaluate(() => window.preview?.back()));
    await page.waitForTimeout(500);
    const reopen = page.getByText('Open the app again');
    const { url } = journey.open;
    if (await reopen.isVisible()) await reopen.click();
    else if (url) await works(page.evaluate(link => window.preview?.openLink(link), url));
    if (await works(goes(6000))) return 'back';
  }

  await page.reload({ timeout: 60_000 });
  return (await works(goes(15_000))) ? 'restart' : 'none';
}

/** Runs a journey while a fault affects one kind of its requests, and judges what the shopper gets to see. */
export async function replay(
  journey: Journey,
  { slowestStep, agreesAt }: Course,
  requestName: string,
  faultName: FaultName,
  surroundings: Surroundings,
): Promise<Outcome> {
  const { services, pictures } = surroundings;
  const outcome: Outcome = { letters: new Set(), hits: 0, place: 'the start', errors: [] };
  const { letters, errors } = outcome;
  const world = `faults-${process.pid}-${++worlds}`;
  const { context, page, start } = await open(journey, world, surroundings);
  const limit = setTimeout(() => context.close(), LONGEST_REPLAY);
  const interruption = interruptionNamed(faultName);
  const hold = holdAnswer();
  const broken = faultNamed(faultName);
  const promises = await keepPromises(page, services, world);
  const act = broken?.act ?? hold.act;
  const fault = await breakRequest(context, services, requestName, act, promises.hear);
  const { said, hear, stop } = listen(page);
  // The slowest step without a fault tells how busy the machine is.
  const patience = (broken?.patience ?? 6000) + 2 * slowestStep;

  page.on('pageerror', error => errors.push(String(error?.stack ?? error).slice(0, 600)));
  const keepPicture = () => {
    const name = [journey.name, requestName, faultName].join('--').replace(/[^\w-]+/g, '-');
    return page.screenshot({ path: join(pictures, `${name}.png`), timeout: 8000 }).catch(() => {});
  };
  const lookForLies = (words: string[]) => {
    // A guest has no bookings, and no cart.
    const isGuest = interruption?.leadsTo === 'nowhere';
    if (!isGuest && journey.lies?.test(words.join(' '))) letters.add('L');
  };

  /** During a long wait the screen must show a loader or a message. */
  const lookMeanwhile = () =>
    !interruption &&
    lookAt(page).then(
      view => isBlank(view) && letters.add('W'),
      () => {},
    );

  async function judgeHalt(step: Step, journey: Journey) {
    const view = await lookAt(page);
    hear(view.words);
    const isTold = [...said].some(line => FAILURE.test(line));
    const isWaiting = view.spinners > 0 || !view.words.length;
    if (isBlank(view)) letters.add('W');
    else if (isWaiting && !isTold && !offersWayOut(view)) letters.add('S');
    // After an interruption, the shopper knows why the screen isn't the expected one.
    else if (!isTold && !interruption) letters.add('Q');
    lookForLies(view.words);
    outcome.stuck = view.words.slice(0, 25);
    await keepPicture();
    // A shopper who had ordered before the interruption doesn't order the same again.
    if (interruption && (interruption.leadsTo === 'nowhere' || (await promises.hasOrdered()))) return;

    fault.isOn = false;
    outcome.wayOn = await findWayOn(journey, step, page, promises);
    if (outcome.wayOn === 'restart' || outcome.wayOn === 'none') letters.add('X');
  }

  async function compareWithServer() {
    // The delayed answers must have arrived before the journey ends.
    while (fault.underWay) await page.waitForTimeout(200);
    await page.waitForTimeout(1500);
    const ask = async (path: string) => {
      const token = SHOPPERS.find(({ id }) => id === journey.open.user)?.token ?? '';
      const headers = { 'x-preview-world': world, token, tid: 'tid-faults' };
      return (await fetch(`${services}/consumer${path}`, { headers })).json();
    };
    outcome.untruth =
      (await promises.judge()) || (await journey.truth?.({ page, ask, said: [...said].join('\n') }));
    if (!outcome.untruth) return;
    letters.add('L');
    await keepPicture();
  }

  /** Runs the interruption while the answer is delayed, then releases the answer. */
  async function interrupt({ meanwhile }: Interruption, step: Step) {
    const { steps, open, other = '' } = journey;
    const way = steps.slice(0, steps.indexOf(step) + 1);
    const comeBack = async () => {
      if (await promises.hasOrdered()) return takeLast(way, page);
      if (await works(take(step, page, 2500))) return;
      await page.evaluate(link => window.preview?.openLink(link), open.url ?? '');
      for (const one of way) if (!(await works(take(one, page, 2500)))) return;
    };
    const arrive = async () => {
      hold.letGo();
      await works(step.sees(page).waitFor({ state: 'visible', timeout: patience }));
    };
    const fillOther = async () => {
      for (const { elsewhere, ...one } of steps.slice(0, Math.min(way.length, agreesAt))) {
        if (!(await works(take({ ...one, does: elsewhere ?? one.does }, page, 2500)))) return;
      }
    };
    const headers = { 'x-preview-world': world };
    const elsewhere = (path: string) => fetch(`${services}/preview${path}`, { method: 'POST', headers });
    const settle = () => page.waitForTimeout(Math.max(1000, slowestStep));
    await meanwhile({ page, settle, other, fillOther, arrive, comeBack, elsewhere });
    hold.letGo();
    await settle();
  }

  let isInterrupted = false;
  async function follow(journey: Journey): Promise<void> {
    for (const step of journey.steps) {
      outcome.place = placeOf(step, page);
      const longWait = setTimeout(lookMeanwhile, 4000);
      // The step may need the delayed answer, so it isn't given the full time.
      const isEarly = interruption && !isInterrupted;
      let hasArrived = await works(take(step, page, isEarly ? 2000 + slowestStep : patience));
      clearTimeout(longWait);
      if (isEarly && hold.isOn) {
        isInterrupted = true;
        await interrupt(interruption, step);
        if (interruption.leadsTo === 'other') {
          promises.allowAnother();
          return follow({ ...journey, open: { ...journey.open, url: journey.other ?? '' } });
        }
        hasArrived = false;
      }
      if (isEarly && !hasArrived) {
        hasArrived = await works(step.sees(page).waitFor({ state: 'visible', timeout: patience }));
      }
      if (!hasArrived) await judgeHalt(step, journey);
      if (letters.has('X') || (!hasArrived && !outcome.wayOn)) break;
    }
  }

  try {
    await start();
    await follow(journey);
    if (!outcome.stuck) {
      // Waits for late messages, which may be untrue.
      await page.waitForTimeout(700);
      lookForLies((await lookAt(page)).words);
    }
    fault.isOn = false;
    hold.letGo();
    await compareWithServer();
  } catch (failure) {
    outcome.failure = String(failure).slice(0, 500);
    await keepPicture();
  }
  stop();
  clearTimeout(limit);
  await context.close();

  if ([...said].some(line => NONSENSE.test(line))) letters.add('L');
  if (errors.length) letters.add('E');
  outcome.hits = fault.hits;
  return outcome;
}
