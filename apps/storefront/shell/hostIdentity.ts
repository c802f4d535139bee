import { type HostHeaders, headerText } from './host/hostHeaders';

/** What the host said at the start and every request and event repeats; empty where it said nothing. */
export const hostIdentity = { lat: '', lng: '', bzuid: '' };

export function loadHostIdentity(headers: HostHeaders | null) {
  hostIdentity.lat = headerText(headers, 'lat');
  hostIdentity.lng = headerText(headers, 'lng');
  hostIdentity.bzuid = headerText(headers, 'bzuid');
}
