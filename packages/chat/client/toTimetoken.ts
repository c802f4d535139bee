/** The realtime service's time, in units of 100 ns. Always text: as a number it would lose its last digit. */
export const toTimetoken = (milliseconds: number) => `${Math.trunc(milliseconds)}0000`;

const AHEAD = 7 * 86_400_000;

/** Later than any message there is: a phone's clock may run minutes behind the service's, or days. */
export const afterNewest = () => toTimetoken(Date.now() + AHEAD);
