import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import { fetchNow, readData } from '@storefront/shell/dataCache/dataCache';
import { Session } from '@storefront/shell/Session';
import { AuthService } from './AuthAPIService';
import { feedbackSubmitApi } from './feedbackSubmitApi';
import { ANONYMOUS_USER, User } from './User';
import { UserService } from './UserAPIService';
import { getUserAttributesApi, saveDorivUserDataApi } from './userAttributes';

const request = jest.spyOn(network, 'send');
const respond = (body: object) => request.mockResolvedValueOnce(answer(body));
const sent = () => JSON.parse(String(request.mock.lastCall?.[0].body));

beforeEach(() => request.mockReset());

it.each([
  ['the login check', () => AuthService.fetchMobileNumberInfo('98'), 'Invalid mobile number'],
  ['the code by text message', () => AuthService.smsOtp('98'), 'Oops! something went wrong'],
  ['the profile', () => UserService.fetchUser(), 'failed to fetch user info'],
  ['the feedback', () => feedbackSubmitApi({ body: { feedbacks: [] } }), 'Could not save the feedback'],
])('a refusal of %s fails with the server’s text, else with its own', async (_, call, text) => {
  respond({ statusCode: 400, statusMessage: '' });
  await expect(call()).rejects.toThrow(text);
  respond({ statusCode: 400, statusMessage: 'Not today' });
  await expect(call()).rejects.toThrow('Not today');
});

it('calls no number invalid when the answer can’t be read or tells of a fault', async () => {
  for (const body of ['<html>', { statusCode: 500 }]) {
    request.mockResolvedValueOnce(answer(body));
    await expect(AuthService.fetchMobileNumberInfo('98')).rejects.toThrow('Oops! something went wrong');
  }
});

it('needs data where the caller relies on it, and only there', async () => {
  respond({ statusCode: 0 });
  await expect(getUserAttributesApi()).rejects.toThrow('Failed to get user details');
  respond({ statusCode: 0 });
  await expect(AuthService.verifyOtp('123456')).resolves.toBeUndefined();
});

it('sends what is left out as the server expects it', async () => {
  respond({ statusCode: 0 });
  await AuthService.signup({ mobile: '98', email: 'm@x.example', name: 'Meera' });
  expect(sent()).toEqual({ mobile: '98', email: 'm@x.example', name: 'Meera', password: '' });

  respond({ statusCode: 0 });
  await feedbackSubmitApi({ body: { feedbacks: ['slow'] } });
  expect(sent()).toEqual({ feedbacks: ['slow'], bulk: false, cartId: '', storeId: '' });

  respond({ statusCode: 0, data: {} });
  await saveDorivUserDataApi({ email: 'm@x.example' });
  expect(JSON.stringify(sent())).toBe('{"userEmail":"m@x.example"}');
});

describe('the shopper', () => {
  const session = Session.getInstance();
  const signIn = (tid: string | null) => Object.assign(session, { tid, token: 'old', userId: '42' });

  it('is nobody without a whole session, and nobody is asked', async () => {
    signIn(null);
    await expect(User().fetch()).resolves.toEqual(ANONYMOUS_USER);
    expect(request).not.toHaveBeenCalled();
  });

  it('stays signed out when the profile comes after the sign-out', async () => {
    signIn('t1');
    request.mockImplementationOnce(async () => {
      session.clear();
      return answer({ statusCode: 0, data: { customer_id: 42, token: 'new', name: 'Meera' } });
    });
    await expect(User().fetch()).resolves.toEqual(ANONYMOUS_USER);
    expect(session.isGuest()).toBe(true);
  });

  it('stays known when two ask at once and the first answer renews the session', async () => {
    signIn('t1');
    respond({ statusCode: 0, data: { customer_id: 42, token: 'new', name: 'Meera' } });
    request.mockImplementationOnce(async () => {
      await new Promise(resolve => setTimeout(resolve, 5));
      return answer({ statusCode: 401 });
    });
    await Promise.all([fetchNow(User()), fetchNow(User())]);
    expect([readData(User())?.name, session.token]).toEqual(['Meera', 'new']);
  });

  it('is renewed in the session even when the same answer renews the session’s ids', async () => {
    signIn('t1');
    respond({
      statusCode: 0,
      tid: 't2',
      data: { customer_id: 42, token: 'new', name: 'Meera', mobile: null },
    });
    await expect(User().fetch()).resolves.toMatchObject({ id: '42', name: 'Meera' });
    expect([session.tid, session.token, session.userName]).toEqual(['t2', 'new', 'Meera']);
  });
});
