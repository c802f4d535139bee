import { DEFAULT_STRING_VALUE } from './vocabulary';

/** The context text of a click or an impression. */
export function convertJsonToString(value: unknown) {
  try {
    return JSON.stringify(value);
  } catch (error) {
    console.log('error', error);
    return DEFAULT_STRING_VALUE;
  }
}
