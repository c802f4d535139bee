import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export type Position = { coords: { latitude: number; longitude: number } };

type Options = {
  enableHighAccuracy: boolean;
  /** How long to wait for a position, in milliseconds. */
  timeout: number;
  /** The maximum age of a position, in milliseconds. */
  maximumAge: number;
};

/** Asks for the permission to read the phone's position; resolves with "granted" when it is given. */
export const requestPositionPermission = async (): Promise<string> =>
  (await requestForegroundPermissionsAsync()).status;

/** Reads the phone's position. */
export async function readPosition({ enableHighAccuracy, timeout, maximumAge }: Options): Promise<Position> {
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  if (known) return known;

  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Location request timed out')), timeout);
  });
  const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
  return Promise.race([getCurrentPositionAsync({ accuracy }), late]).finally(() => clearTimeout(timer));
}
