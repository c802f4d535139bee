let silenceLast: (() => void) | undefined;

/**
 * One video sounds at a time: whoever begins silences the one before.
 * Returns how to give the sound back.
 */
export function takeSound(silence: () => void) {
  silenceLast?.();
  silenceLast = silence;
  return () => {
    if (silenceLast === silence) silenceLast = undefined;
  };
}
