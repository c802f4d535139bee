import { setTimeout as wait } from 'node:timers/promises';
import { createMiddleware } from 'hono/factory';
import { perWorld, type Services } from '../worlds.ts';

export type Fault = {
  /** A part of the request's path, or "*" for every request. */
  path: string;
  /**
   * delay: answers after `value` ms · refuse: the request never reaches the service · drop: the service
   * handles it, but the answer is lost · status: HTTP status `value` · bodyStatus: an answer whose
   * `statusCode` is `value`
   */
  kind: 'delay' | 'refuse' | 'drop' | 'status' | 'bodyStatus';
  value?: number;
  /** The number of requests that it affects; by default all until it is cleared. */
  times?: number;
};

export const faultsOf = perWorld((): Fault[] => []);

const applies = (fault: Fault, path: string) =>
  fault.times !== 0 && (fault.path === '*' || path.includes(fault.path));

/** An error with this code isn't reported by the server. */
const CUT = Object.assign(new Error('Cut on demand'), { code: 'ERR_STREAM_PREMATURE_CLOSE' });

/** Closes the connection after the first byte, as a browser silently repeats a request without any answer. */
function cutAnswer() {
  const body = new ReadableStream({
    start: controller => controller.enqueue(new TextEncoder().encode('{')),
    pull: async controller => {
      await wait(20);
      controller.error(CUT);
    },
  });
  return new Response(body, { headers: { 'Content-Type': 'application/json' } });
}

export const faultsOnDemand = createMiddleware<Services>(async (c, next) => {
  const fault = faultsOf(c.get('world')).find(one => applies(one, c.req.path));
  if (!fault) return next();
  if (fault.times !== undefined) fault.times -= 1;

  switch (fault.kind) {
    case 'delay':
      await wait(fault.value ?? 3000);
      return next();
    case 'refuse':
      return cutAnswer();
    case 'drop':
      await next();
      c.res = cutAnswer();
      return;
    case 'status':
      return new Response('{}', {
        status: fault.value ?? 500,
        headers: { 'Content-Type': 'application/json' },
      });
    case 'bodyStatus':
      return c.json({ statusCode: fault.value ?? 500, statusMessage: 'Something went wrong' });
  }
});
