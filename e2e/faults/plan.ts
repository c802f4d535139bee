import { FAULT_NAMES, type FaultName, faultNamed, interruptionNamed } from './faults.ts';
import type { Journey } from './Journey.ts';
import type { Course } from './replay.ts';

/** The command's options; a text selects all names that contain it. */
type Wishes = {
  request: string;
  /** Names separated by commas; when empty, all faults that are quick to try. */
  fault: string;
  /** Also tries requests that an earlier journey has covered. */
  all: boolean;
};

/** Requests that nearly all journeys make: they are tried in one journey of each kind. */
const BACKGROUND = ['GET /consumer/api/v1/config', 'POST /collector/message-set', 'pictures'];

const kindOf = ({ name }: Journey) => name.split(':')[0];
const startOf = ({ open, before }: Journey) => JSON.stringify([open, String(before)]);

function isMetBefore(request: string, journey: Journey, courses: Map<Journey, Course>) {
  const timesIn = (one: Journey) => courses.get(one)?.requests.get(request) ?? 0;
  const meetsIt = BACKGROUND.includes(request)
    ? (earlier: Journey) => kindOf(earlier) === kindOf(journey) && timesIn(earlier) > 0
    : (earlier: Journey) => startOf(earlier) === startOf(journey) && timesIn(earlier) >= timesIn(journey);
  const journeys = [...courses.keys()];
  return journeys.slice(0, journeys.indexOf(journey)).some(meetsIt);
}

/** Requests that matter to an interruption, not those for pictures, analytics or the connection. */
const MATTERS = /^graphql (?!appConfig)|\/consumer\/(?!api\/v1\/config)|\/pg\//;

/** Whether this fault can affect this request. */
function canMeet(fault: FaultName, request: string, journey: Journey, { json, requests }: Course) {
  const interruption = interruptionNamed(fault);
  if (!interruption) return !faultNamed(fault)?.needsJson || json.has(request);
  const hasCart = [...requests.keys()].some(name => /^PUT .*\/cart$/.test(name));
  return Boolean(journey.other) && MATTERS.test(request) && (hasCart || !interruption.needsCart);
}

/** All combinations of journeys, their requests and the faults that can affect these. */
export function plan(courses: Map<Journey, Course>, wishes: Wishes) {
  const wanted = wishes.fault
    ? FAULT_NAMES.filter(name => wishes.fault.split(',').includes(name))
    : FAULT_NAMES.filter(name => !faultNamed(name)?.isSlowToTry);
  const interrupted = new Map([...courses].filter(([{ other }]) => other));
  const isNew = (request: string, journey: Journey, fault: FaultName) =>
    wishes.all || !isMetBefore(request, journey, interruptionNamed(fault) ? interrupted : courses);

  return [...courses].flatMap(([journey, course]) =>
    [...course.requests.keys()]
      .filter(request => request.includes(wishes.request))
      .flatMap(request =>
        wanted
          .filter(fault => canMeet(fault, request, journey, course) && isNew(request, journey, fault))
          .map(fault => ({ journey, course, request, fault })),
      ),
  );
}
