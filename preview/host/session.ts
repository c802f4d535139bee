import type { HostLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import { SHOPPERS, type ShopperSeed } from '../../services/seeds/shoppers.ts';
import { readToken } from '../services';
import { settings } from '../settings';
import { ask } from './ask';
import { PLACES, type Place } from './places';

/** The host's current user and location, which a login or a chosen place changes while the app runs. */
export const session = { shopper: settings.shopper, place: settings.place };

export const DEVICE = {
  deviceId: 'preview-device',
  appVersion: '4.62.0',
  versionCode: '1462',
  osVersion: '15',
};

export function sessionHeaders(shopper: ShopperSeed | null) {
  return {
    tid: `tid-${shopper?.id ?? 'guest'}`,
    sid: `sid-${shopper?.id ?? 'guest'}`,
    token: shopper?.token ?? '',
    userId: shopper?.userId ?? '0',
    userName: shopper?.name ?? '',
    bzuid: DEVICE.deviceId,
  };
}

export const hostLocation = ({ latitude, longitude, areaName, city }: Place): HostLocation => ({
  latitude,
  longitude,
  areaName,
  city,
  displayableName: `${areaName}, ${city}`,
});

export async function logIn() {
  const names = Object.fromEntries(SHOPPERS.map(shopper => [shopper.name, shopper]));
  const shopper = await ask('Log in', 'The host asks who you are and hands your session to the app.', names);
  if (!shopper) return null;
  session.shopper = { ...shopper, token: await readToken(shopper.mobile) };
  return sessionHeaders(session.shopper);
}

export async function choosePlace() {
  const names = Object.fromEntries(PLACES.map(place => [`${place.areaName}, ${place.city}`, place]));
  const place = await ask('Choose a location', 'The host keeps the location for all its apps.', names);
  if (place) session.place = place;
  return place;
}
