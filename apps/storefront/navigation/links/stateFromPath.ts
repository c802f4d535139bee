import { findFocusedRoute, getStateFromPath } from '@react-navigation/native';
import { readLinkParams } from './linkParams';

/** Escapes the "%" in a segment with invalid percent sequences, so that it can be decoded. */
function decodable(segment: string): string {
  try {
    decodeURIComponent(segment);
    return segment;
  } catch {
    return segment.replaceAll('%', '%25');
  }
}

/** The navigation state for a link, whatever characters the link contains. */
export const stateFromPath: typeof getStateFromPath = (path, options) => {
  const [place = '', ...query] = (path.split('#')[0] ?? '').split('?');
  const segments = place.split('/').map(decodable).join('/');
  const state = getStateFromPath([segments, ...query].join('?'), options);

  const route = state && findFocusedRoute(state);
  if (route?.params) Object.assign(route, { params: readLinkParams(route.name, route.params) });
  return state;
};
