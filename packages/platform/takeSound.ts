let silenceLast: (() => void) | undefined;

/**
 * Lets only one video play with sound: silences the last one. Returns the function that releases the sound.
 */
export function takeSound(silence: () => void) {
  silenceLast?.();
  silenceLast = silence;
  return () => {
    if (silenceLast === silence) silenceLast = undefined;
  };
}
