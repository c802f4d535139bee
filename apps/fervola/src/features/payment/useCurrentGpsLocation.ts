import { localizedString } from '@fervola/graphql/localization';
import { fetchCurrentGpsLocation } from '@fervola/shell/host/hostBridge';
import type { GpsLocation } from '@fervola/shell/host/MervanYelvoNativeModule';
import { useEffect, useState } from 'react';
import { distanceFromRestaurant } from './logic/distanceFromRestaurant';

type Options = {
  /** "latitude,longitude" */
  rxLatLng?: string | null;
  /** In kilometres. */
  locationThreshold: number;
};
type Away = { position: { lat: GpsLocation['gpsLat']; lng: GpsLocation['gpsLong'] }; warning: string };

/** The diner's location and a warning when the phone is away from the restaurant; otherwise both null. */
export function useCurrentGpsLocation({ rxLatLng, locationThreshold }: Options) {
  const [away, setAway] = useState<Away>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the phone is asked once for each restaurant.
  useEffect(() => {
    let isWanted = true;
    fetchCurrentGpsLocation(location => {
      const distance = distanceFromRestaurant(location, rxLatLng);
      if (!isWanted || distance === undefined || distance <= locationThreshold) return;
      setAway({
        position: { lat: location.gpsLat, lng: location.gpsLong },
        warning: localizedString('PAYMENT.CART.DISTANCE_WARNING', { formattedDistance: distance.toFixed(1) }),
      });
    });
    return () => {
      isWanted = false;
    };
  }, [rxLatLng]);

  return [away?.position ?? null, away?.warning ?? null] as const;
}
