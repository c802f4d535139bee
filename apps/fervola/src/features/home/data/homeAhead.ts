import type { ApolloClient } from '@apollo/client';
import { formatCloudinaryUrl } from '@fervola/design/media/formatCloudinaryUrl';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import { currentLocationVariable } from '@fervola/graphql/clientState';
import { HomeBaseDocument, type HomeBaseQuery } from '@fervola/graphql/generated/homeBase';
import { THEME } from '@fervola/shell/AppRoutes';
import { SCREEN_WIDTH } from '@fervola/shell/constants';
import type { HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import { prefetchImage } from '@platform/prefetchImage';

type Place = { latitude?: number; longitude?: number };
type Ahead = {
  client: ApolloClient;
  place?: Place;
  answer?: HomeBaseQuery;
  /** The diner whom the answer is for. */
  diner?: string;
  /** The picture behind the header has been downloaded. */
  hasBackdrop?: boolean;
  isReady?: Promise<void>;
};

let ahead: Ahead | undefined;

export const placeOf = ({ latitude, longitude }: Partial<HostLocation>): Place => ({
  latitude: Number(latitude) || undefined,
  longitude: Number(longitude) || undefined,
});

/**
 * Asks for the home while the code of the screens is still being read. Resolves once everything for the first
 * drawing is there.
 */
export function fetchHomeAhead(client: ApolloClient) {
  if (ahead?.client !== client) {
    ahead = { client };
    ahead.isReady = fetchFor(ahead).catch(() => {});
  }
  return ahead.isReady;
}

/** Asks for the home ahead, too, but resolves as soon as the request is on its way. */
export async function askForHomeAhead(client: ApolloClient) {
  fetchHomeAhead(client);
  await hostLocation();
}

async function fetchFor(home: Ahead) {
  const place = placeOf(await hostLocation());
  // The location came too late: the home has asked by itself, or the app has been opened anew.
  if (ahead !== home || !place.latitude || !place.longitude) return;
  const { data } = await home.client.query({
    query: HomeBaseDocument,
    variables: place,
    fetchPolicy: 'no-cache',
  });
  home.place = place;
  home.answer = data;
  home.diner = dinerVariable();
  const { THEME_DROP } = data?.homeBase?.configs ?? {};
  const { brenzoYelvoCTA: membership } = data?.homeBase ?? {};
  const { theme, accountIcon, backgroundImage } = THEME_DROP?.data ?? {};
  const pill = theme === THEME.dark ? membership?.darkMode?.iconImage : membership?.iconImage;
  const [hasBackdrop] = await Promise.all([
    prefetchImage(formatCloudinaryUrl(backgroundImage, SCREEN_WIDTH)),
    prefetchImage(formatCloudinaryUrl(pill, 68)),
    prefetchImage(formatCloudinaryUrl(accountIcon, 32)),
  ]);
  home.hasBackdrop = hasBackdrop;
}

/** The host sends the location a moment after the start. */
const hostLocation = () => {
  const known = currentLocationVariable();
  return known.latitude
    ? known
    : new Promise<Partial<HostLocation>>(resolve => currentLocationVariable.onNextChange(resolve));
};

/** The answer that came ahead for this diner and place. */
export function readHomeAhead({ latitude, longitude }: Place) {
  const isHere = ahead?.place?.latitude === latitude && ahead?.place?.longitude === longitude;
  return isHere && ahead?.answer && ahead.diner === dinerVariable() ? ahead : undefined;
}

/** Hands the answer over once: the next home asks anew. */
export function takeHomeAhead(place: Place) {
  const taken = readHomeAhead(place);
  ahead = undefined;
  return taken;
}

export function forgetHomeAhead(client: ApolloClient) {
  if (ahead?.client === client) ahead = undefined;
}
