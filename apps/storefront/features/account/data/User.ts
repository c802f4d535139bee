import { codeOf } from '@storefront/shell/api/codeOf';
import { API_SESSION_GONE_CODE, API_UNAUTHORIZED_CODE } from '@storefront/shell/api/statusCodes';
import { readData } from '@storefront/shell/dataCache/dataCache';
import { defineChange } from '@storefront/shell/dataCache/defineChange';
import { defineEndpoint, type Endpoint, rewrite } from '@storefront/shell/dataCache/defineEndpoint';
import { Entity } from '@storefront/shell/dataCache/Entity';
import { Session } from '@storefront/shell/Session';
import { endSession } from '@storefront/shell/shopperSession';
import { UserService } from './UserAPIService';

export type UserRecord = {
  /** "0" for an anonymous user. */
  id: string;
  mobile: string;
  verified: boolean;
  token: string;
  name: string;
  email: string;
  emailVerified: boolean;
  addresses: unknown[];
};

export const ANONYMOUS_USER: UserRecord = {
  id: '0',
  mobile: '',
  verified: false,
  token: '',
  name: '',
  email: '',
  emailVerified: false,
  addresses: [],
};

export const UserEntity = new Entity<UserRecord>({
  name: 'User',
  id: ({ id }) => id,
  defaults: ANONYMOUS_USER,
});

/** The server doesn't know this session; other failures are faults of the server or the connection. */
const isRefusal = (failure: unknown) =>
  [API_UNAUTHORIZED_CODE, API_SESSION_GONE_CODE].includes(codeOf(failure));

async function fetchShopper(): Promise<UserRecord> {
  const session = Session.getInstance();
  const { tid, token } = session;
  if (!tid || !token) return ANONYMOUS_USER;
  // The shopper may sign out, or in as another, while the request is under way. (The answer itself renews `tid`.)
  const isSameSession = () => session.token === token;
  const held = () => readData(User()) ?? ANONYMOUS_USER;

  try {
    const profile = await UserService.fetchUser();
    // The session also counts as another one when an answer to another request has renewed it meanwhile.
    if (!profile || !isSameSession()) return held();

    const id = String(profile.customer_id ?? '') || ANONYMOUS_USER.id;
    if (id === ANONYMOUS_USER.id) {
      endSession();
      return ANONYMOUS_USER;
    }
    if (profile.token) {
      session.token = profile.token;
      session.userId = id;
      session.userName = profile.name ?? null;
    }
    return { ...ANONYMOUS_USER, ...profile, id };
  } catch (failure) {
    if (!isSameSession() || !isRefusal(failure)) return held();
    endSession();
    return ANONYMOUS_USER;
  }
}

/** The signed-in shopper, or the anonymous user; never fails. */
export const User: Endpoint<[], UserRecord> = defineEndpoint({
  name: 'User',
  fetch: fetchShopper,
  shape: UserEntity,
});

export const SetName = defineChange({
  name: 'SetName',
  send: (name: string) => UserService.updateUser({ name }),
  expects: name => ({ name }),
  rewrites: (_, name) => [rewrite(User(), user => user && { ...user, name })],
  refreshes: () => [User()],
});
