import type { EveryRoute } from '../routes';

/** Routes whose params are objects, which a link can't carry. */
type InsideOnly = 'SelectReturnItems' | 'SelectReturnReason' | 'ProductForms' | 'UpdateAddress';

/** The names of a route's params that aren't plain text. */
type OtherThanText<Params> = {
  [Name in keyof Params]-?: string extends NonNullable<Params[Name]> ? never : Name;
}[keyof Params];

type ParamsOf<Route extends keyof EveryRoute> = NonNullable<EveryRoute[Route]>;

type Readers = {
  // The navigation library itself reads the params of navigators (`screen`, `params`).
  [Route in Exclude<keyof EveryRoute, InsideOnly> as 'screen' extends keyof ParamsOf<Route>
    ? never
    : [OtherThanText<ParamsOf<Route>>] extends [never]
      ? never
      : Route]: {
    [Name in OtherThanText<ParamsOf<Route>>]: (text: string) => ParamsOf<Route>[Name] | undefined;
  };
};

const yesOrNo = (text: string) => (text === 'true' ? true : text === 'false' ? false : undefined);
const stars = (text: string) => (/^[0-5]$/.test(text) ? Number(text) : undefined);
const oneOf =
  <Value extends string>(...values: Value[]) =>
  (text: string) =>
    values.find(value => value === text);

/** Converts a link's texts to the types of `routes.ts`; an invalid text counts as missing. */
const READERS: Readers = {
  GuestCheckout: { initialScreen: oneOf('LOADING', 'DELIVERY_INFO') },
  Order: { paymentFailed: yesOrNo },
  RatingAndReview: { defaultRating: stars },
  SlotSelection: { isEditMode: yesOrNo, isCustom: yesOrNo, isEnquireMode: yesOrNo },
  VerifyOtp: { ardEventCategory: oneOf('login-continue-verify-btn', 'signup-verifyotp-btn') },
};

/**
 * Params that only the app may set: the login sends a code to `phoneNumber` as soon as it opens, and the cart
 * shows `errorMessage` as the app's own text.
 */
const NEVER_FROM_LINKS = ['phoneNumber', 'errorMessage'];

/**
 * The params that a link gives a route, converted to the route's types; of several with one name, the last
 * counts.
 */
export function readLinkParams(route: string, params: object): Record<string, unknown> {
  const readers: Record<string, ((text: string) => unknown) | undefined> =
    (Object.hasOwn(READERS, route) && READERS[route as keyof Readers]) || {};
  const read: Record<string, unknown> = {};
  for (const [given, values] of Object.entries(params)) {
    // The spelling in links that shoppers share.
    const name = given === 'story_id' ? 'storyId' : given;
    const text: string | null | undefined = [values].flat().at(-1);
    if (!text || NEVER_FROM_LINKS.includes(name)) continue;
    const value = Object.hasOwn(readers, name) ? readers[name]?.(text) : text;
    if (value !== undefined) read[name] = value;
  }
  return read;
}
