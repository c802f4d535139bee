/** The realtime service's time, in units of 100 ns. Always text: as a number it would lose its last digit. */
export const toTimetoken = (milliseconds: number) => `${Math.trunc(milliseconds)}0000`;
