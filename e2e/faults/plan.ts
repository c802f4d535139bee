import { FAULTS, type FaultName, faultNamed } from './faults.ts';
import type { Journey } from './Journey.ts';
import type { Course } from './replay.ts';

/** What to try; each text chooses those whose name contains it. */
type Wishes = {
  request: string;
  /** Names with commas between; empty for all that are quick to try. */
  fault: string;
  /** Also what an earlier journey has met. */
  all: boolean;
};

/** Requests that nearly every journey makes beside its own: tried in one journey of each kind. */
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

function faultsFor(request: string, { json }: Course, wanted: string) {
  const names = Object.keys(FAULTS) as FaultName[];
  return names.filter(name => {
    const { needsJson, isSlowToTry } = faultNamed(name);
    const isWanted = wanted ? wanted.split(',').includes(name) : !isSlowToTry;
    return isWanted && (!needsJson || json.has(request));
  });
}

/** Each journey with each of its requests and each fault that this may meet. */
export function plan(courses: Map<Journey, Course>, wishes: Wishes) {
  return [...courses].flatMap(([journey, course]) =>
    [...course.requests.keys()]
      .filter(request => request.includes(wishes.request))
      .filter(request => wishes.all || !isMetBefore(request, journey, courses))
      .flatMap(request =>
        faultsFor(request, course, wishes.fault).map(fault => ({ journey, course, request, fault })),
      ),
  );
}
