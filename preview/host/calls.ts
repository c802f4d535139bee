export type HostCall = { id: number; time: number; module: string; name: string; args: unknown[] };

let lastId = 0;
const MOST_CALLS = 500;
const calls: HostCall[] = [];

/** All calls of the app to its host and its phone, newest first. */
export const hostCalls = (): readonly HostCall[] => calls;

export function noteCall(module: string, name: string, args: unknown[]) {
  lastId += 1;
  calls.unshift({
    id: lastId,
    time: Date.now(),
    module,
    name,
    args: args.filter(arg => typeof arg !== 'function'),
  });
  calls.length = Math.min(calls.length, MOST_CALLS);
}

/** The same methods, each recording its calls. */
export function noted<Methods extends object>(module: string, methods: Methods): Methods {
  const entries = Object.entries(methods).map(([name, method]) => [
    name,
    (...args: unknown[]) => {
      noteCall(module, name, args);
      return method(...args);
    },
  ]);
  return Object.fromEntries(entries) as Methods;
}
