import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { readLinkParams } from './linkParams';

/** A segment whose percent sequences are broken is taken as it was typed. */
function decodable(segment: string): string {
  try {
    decodeURIComponent(segment);
    return segment;
  } catch {
    return segment.replaceAll('%', '%25');
  }
}

/** Reads the place that a link names, whatever the link holds. */
export const stateFromPath: typeof getStateFromPath = (path, options) => {
  const [place = '', ...query] = (path.split('#')[0] ?? '').split('?');
  const segments = place.split('/').map(decodable).join('/');
  const state = getStateFromPath([segments, ...query].join('?'), options);

  const route = state && findFocusedRoute(state);
  if (route?.params) Object.assign(route, { params: readLinkParams(route.name, route.params) });
  return state;
};
