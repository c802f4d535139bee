import { once } from 'node:events';
import { createServer, request as forward } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import type { Route } from 'playwright';
import { INTERRUPTIONS, type Interruption } from './interruptions.ts';

type Fault = {
  act: (route: Route) => Promise<unknown>;
  /** How long the shopper waits for the next screen, in ms. */
  patience?: number;
  /** Only applies to requests that are answered with JSON. */
  needsJson?: boolean;
  /** Takes long, so it is tried on request only. */
  isSlowToTry?: boolean;
};

const ANY_ORIGIN = { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' };

const answer = (route: Route, status: number, type: string, body: string) =>
  route.fulfill({ status, headers: { ...ANY_ORIGIN, 'content-type': type }, body });
const answerJson = (route: Route, status: number, body: string) =>
  answer(route, status, 'application/json', body);

const isGraphQL = (route: Route) => route.request().url().endsWith('/graphql');

/**
 * Forwards requests to the address in their path. The service handles them, but the connection is cut after
 * the first byte of the answer.
 */
const cutter = createServer((incoming, outgoing) => {
  const { host, ...headers } = incoming.headers;
  const target = decodeURIComponent(incoming.url?.slice(1) ?? '');
  const forwarded = forward(target, { method: incoming.method, headers }, received => {
    received.resume().on('end', () => {
      const type = received.headers['content-type'] ?? '';
      outgoing.writeHead(200, { ...ANY_ORIGIN, 'content-type': type, 'content-length': 5000 }).write('{');
      setTimeout(() => outgoing.destroy(), 50);
    });
  });
  forwarded.on('error', () => outgoing.destroy());
  incoming.pipe(forwarded);
});

async function cut(route: Route) {
  if (!cutter.listening) await once(cutter.listen(0, '127.0.0.1').unref(), 'listening');
  const { port } = cutter.address() as AddressInfo;
  await route.continue({ url: `http://127.0.0.1:${port}/${encodeURIComponent(route.request().url())}` });
}

/** Changes something in the real answer. */
const changed = (change: (body: unknown, route: Route) => unknown) => async (route: Route) => {
  const response = await route.fetch();
  const body = await response.json().catch(() => undefined);
  if (body === undefined) return route.fulfill({ response });
  return answerJson(route, response.status(), JSON.stringify(change(body, route)));
};

/** Adds null entries to the outermost lists, or to those inside them. */
function withNulls(isInner: boolean) {
  const walk = (value: unknown, depth: number): unknown => {
    if (Array.isArray(value)) {
      const items = value.map(item => walk(item, depth + 1));
      return isInner === depth > 0 ? [null, ...items.slice(0, 1), null, ...items.slice(1)] : items;
    }
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, walk(inner, depth)]));
  };
  return (body: unknown) => walk(body, 0);
}

const FAULTS = {
  refused: { act: route => route.abort('connectionrefused') },
  cut: { act: cut },
  slow: { patience: 22_000, act: route => wait(10_000).then(() => route.continue()) },
  http500: { act: route => answer(route, 500, 'text/html', '<html><h1>Internal Server Error</h1></html>') },
  http401: {
    act: route => answerJson(route, 401, '{"statusCode":401,"statusMessage":"Please log in to continue"}'),
  },
  failure: {
    needsJson: true,
    act: route =>
      answerJson(
        route,
        200,
        isGraphQL(route)
          ? '{"errors":[{"message":"Something went wrong","extensions":{"code":"INTERNAL"}}],"data":null}'
          : '{"statusCode":500,"statusMessage":"Something went wrong"}',
      ),
  },
  badJson: {
    needsJson: true,
    act: route => answerJson(route, 200, '{"statusCode":0,"statusMessage":"OK","data":{"wid'),
  },
  dataNull: {
    needsJson: true,
    act: changed((body, route) =>
      isGraphQL(route) || 'statusCode' in Object(body) ? { ...Object(body), data: null } : null,
    ),
  },
  nullRows: { needsJson: true, act: changed(withNulls(false)) },
  nullInner: { needsJson: true, act: changed(withNulls(true)) },
  /** The request is never answered, so the app must stop waiting by itself. */
  unanswered: { isSlowToTry: true, patience: 40_000, act: async () => {} },
} satisfies Record<string, Fault>;

export type FaultName = keyof typeof FAULTS | keyof typeof INTERRUPTIONS;

/** All faults in the order of the report. */
export const FAULT_NAMES = [...Object.keys(FAULTS), ...Object.keys(INTERRUPTIONS)] as FaultName[];

/** The fault for a request; undefined for an interruption, which only delays the answer. */
export const faultNamed = (name: FaultName): Fault | undefined =>
  ({ ...FAULTS })[name as keyof typeof FAULTS];

export const interruptionNamed = (name: FaultName): Interruption | undefined =>
  ({ ...INTERRUPTIONS })[name as keyof typeof INTERRUPTIONS];
