import { type HostHeaders, headerText } from './host/hostHeaders';

/** Details from the host that every request and event repeats; empty where the host gave none. */
export const hostIdentity = { lat: '', lng: '', bzuid: '' };

export function loadHostIdentity(headers: HostHeaders | null) {
  hostIdentity.lat = headerText(headers, 'lat');
  hostIdentity.lng = headerText(headers, 'lng');
  hostIdentity.bzuid = headerText(headers, 'bzuid');
}
