import { useErrorHandler } from '@platform/useErrorHandler';
import { useEffect, useEffectEvent, useState } from 'react';
import { type AddressDetails, getAddressDetails } from '../data/getAddressDetails';
import { useMapEndpointContext } from './MapEndpointContext';

type Point = { latitudeValue: number; longitudeValue: number };

const PAUSE = 300;

/** The last address found for a moving point, and whether it belongs to the point's current position. */
export function useAddressLookup(
  { latitudeValue, longitudeValue }: Point,
  onFailure: (failure: unknown) => void,
) {
  const { mapEndpoint: baseUrl } = useMapEndpointContext();
  const [found, setFound] = useState<{ details: AddressDetails; of: string }>();
  const fail = useEffectEvent(onFailure);
  const point = latitudeValue > 0 && longitudeValue > 0 ? `${latitudeValue},${longitudeValue}` : '';

  useEffect(() => {
    if (!point) return;
    let isWanted = true;
    const timer = setTimeout(async () => {
      const [latitude = 0, longitude = 0] = point.split(',').map(Number);
      try {
        const details = await getAddressDetails({ latitude, longitude, baseUrl });
        if (isWanted) setFound({ details, of: point });
      } catch (failure) {
        if (isWanted) fail(failure);
      }
    }, PAUSE);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [point, baseUrl]);

  return { details: found?.details, isCurrent: !point || found?.of === point };
}

/**
 * The address at a point, for components that can't go on without it: a failure goes to the error boundary
 * above.
 */
export function useAddressData(point: Point) {
  const raise = useErrorHandler();
  return useAddressLookup(point, raise).details;
}
