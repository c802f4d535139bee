import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';

/** A segment whose percent sequences are broken is taken as it was typed. */
function decodable(segment: string): string {
  try {
    decodeURIComponent(segment);
    return segment;
  } catch {
    return segment.replaceAll('%', '%25');
  }
}

/** Reads the place that a link names, whatever the link holds; each of its params is a text. */
export const stateFromPath: typeof getStateFromPath = (path, options) => {
  const [place = '', ...query] = (path.split('#')[0] ?? '').split('?');
  const segments = place.split('/').map(decodable).join('/');
  const state = getStateFromPath([segments, ...query].join('?'), options);

  const route = state && findFocusedRoute(state);
  if (route?.params) {
    const params = Object.entries(route.params).map(([name, value]) => [name, [value].flat().at(-1)]);
    Object.assign(route, { params: Object.fromEntries(params.filter(([, value]) => value)) });
  }
  return state;
};
