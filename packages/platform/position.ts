import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export type Position = { coords: { latitude: number; longitude: number } };

type Options = {
  enableHighAccuracy: boolean;
  /** Milliseconds to wait for a fix. */
  timeout: number;
  /** How old a fix may be, in milliseconds. */
  maximumAge: number;
};

/** Asks the shopper to let the app see where the phone is; "granted" when it may. */
export const requestPositionPermission = async (): Promise<string> =>
  (await requestForegroundPermissionsAsync()).status;

/** Where the phone is. */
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
