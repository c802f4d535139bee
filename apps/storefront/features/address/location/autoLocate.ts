import { platformOS } from '@platform/platformOS';
import { type Position, readPosition, requestPositionPermission } from '@platform/position';
import { PLATFORM, SEARCH_LOCATION_CONSTS } from './constants';

const OPTIONS = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };
const PERMISSION_FAILURE = 'Sorry, unable to validate the location permission';

/** The phone's position; undefined when the shopper doesn't share it. A web page never asks. */
export async function autoLocate(): Promise<Position | undefined> {
  if (platformOS !== PLATFORM.ANDROID && platformOS !== PLATFORM.IOS) return;
  const answer = await requestPositionPermission().catch(() => {
    throw new Error(PERMISSION_FAILURE);
  });
  return answer === SEARCH_LOCATION_CONSTS.PERMISSION_GRANTED ? readPosition(OPTIONS) : undefined;
}
