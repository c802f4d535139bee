import { settings } from './settings';

export const SERVICES_ORIGIN = process.env.EXPO_PUBLIC_SERVICES_ORIGIN ?? '';
/** What the services have to know of the page. */
const PAGE = {
  'x-preview-world': settings.world,
  'x-preview-zone': Intl.DateTimeFormat().resolvedOptions().timeZone,
};

export type Network = 'normal' | 'slow' | 'failing' | 'off';

const FAULTS: Record<Network, { kind: string; value?: number } | null> = {
  normal: null,
  slow: { kind: 'delay', value: 3000 },
  failing: { kind: 'status', value: 500 },
  off: { kind: 'refuse' },
};

/** Adds the page's world and time zone to every request to the services. */
export function nameWorldInRequests() {
  const { fetch } = window;
  window.fetch = (input, init) => {
    const request = new Request(input, init);
    if (request.url.startsWith(SERVICES_ORIGIN)) {
      for (const [name, value] of Object.entries(PAGE)) request.headers.set(name, value);
    }
    return fetch(request);
  };

  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (this: XMLHttpRequest, ...args: Parameters<typeof open>) {
    open.apply(this, args);
    if (String(args[1]).startsWith(SERVICES_ORIGIN)) {
      for (const [name, value] of Object.entries(PAGE)) this.setRequestHeader(name, value);
    }
  };
}

const ask = (method: string, path: string, body?: object) =>
  fetch(`${SERVICES_ORIGIN}/preview${path}`, {
    method,
    headers: { ...PAGE, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  });

/** The network's state is kept by the services, so that it survives a reload of the page. */
export async function readNetwork(): Promise<Network> {
  const faults: { path: string; kind: string }[] = await (await ask('GET', '/faults')).json();
  const everywhere = faults.find(({ path }) => path === '*');
  const names = Object.keys(FAULTS) as Network[];
  return names.find(name => everywhere && FAULTS[name]?.kind === everywhere.kind) ?? 'normal';
}

export async function setNetwork(network: Network) {
  await ask('DELETE', '/faults');
  const fault = FAULTS[network];
  if (fault) await ask('POST', '/faults', { path: '*', ...fault });
}

export type AnalyticsEvent = Record<string, unknown>;

/** The events that the analytics collector received, newest first. */
export const readEvents = async (): Promise<AnalyticsEvent[]> => (await ask('GET', '/events')).json();

/** The token that the host gets at a login. */
export const readToken = async (mobile: string): Promise<string> =>
  (await ask('GET', `/token?mobile=${mobile}`)).json();

export const resetWorld = () => ask('POST', '/reset');
