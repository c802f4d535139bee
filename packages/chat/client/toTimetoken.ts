/** The realtime service's time in units of 100 ns. Always a text, as a number would lose its last digit. */
export const toTimetoken = (milliseconds: number) => `${Math.trunc(milliseconds)}0000`;

const AHEAD = 7 * 86_400_000;

/** Later than any existing message, even if the phone's clock is minutes or days behind the service's. */
export const afterNewest = () => toTimetoken(Date.now() + AHEAD);
