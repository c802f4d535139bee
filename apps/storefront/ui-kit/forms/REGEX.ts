const DIGITS = /^[0-9]+$/;

const WORD = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`(?:${WORD}(?:\.${WORD})*|".+")`;
const DOMAIN = String.raw`(?:\[[0-9]{1,3}(?:\.[0-9]{1,3}){3}\]|(?:[a-zA-Z0-9-]+\.)+[a-zA-Z]{2,})`;

/** Patterns for the whole text of a field. */
export const REGEX = {
  EMAILID: new RegExp(`^${LOCAL_PART}@${DOMAIN}$`),
  OTP: DIGITS,
  PHONE_NUMBER: DIGITS,
  PINCODE: DIGITS,
};

export const isValidEmail = (text: string) => REGEX.EMAILID.test(text);
