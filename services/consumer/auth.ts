import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import { perWorld, type Services } from '../worlds.ts';
import { accountWith, codesSentOf, openAccount, type Shopper, tidOf } from './shoppers.ts';

/** The code that is sent to every number. */
const RIGHT_CODE = '123456';
const MOBILE = /^[6-9]\d{9}$/;

/** Numbers that have signed up, but not yet confirmed a code. */
const unconfirmedOf = perWorld(() => new Set<string>());

export const profileOf = ({ id, token, name, email, mobile }: Shopper) => ({
  customer_id: id,
  token,
  name,
  email,
  mobile,
  verified: true,
  emailVerified: Boolean(email),
});

export const auth = new Hono<Services>();

auth.get('/login-check', c => {
  const mobile = c.req.query('mobile') ?? '';
  if (!MOBILE.test(mobile)) return refuse(c, 400, 'Invalid mobile number');
  return answer(c, { registered: Boolean(accountWith(c.get('world'), mobile)) });
});

auth.get('/sms-otp', c => {
  const mobile = c.req.query('mobile') ?? '';
  if (!MOBILE.test(mobile)) return refuse(c, 400, 'Invalid mobile number');
  codesSentOf(c.get('world')).set(tidOf(c), mobile);
  return answer(c, {});
});

auth.post('/verify-otp', c => {
  const codes = codesSentOf(c.get('world'));
  const mobile = codes.get(tidOf(c));
  if (!mobile) return refuse(c, 400, 'This code has expired. Please ask for a new one');
  if (c.req.query('otp') !== RIGHT_CODE) return refuse(c, 400, 'That code is not right. Please try again');
  const account = accountWith(c.get('world'), mobile);
  if (!account) return refuse(c, 404, 'This number has no account yet');
  codes.delete(tidOf(c));
  unconfirmedOf(c.get('world')).delete(mobile);
  return answer(c, profileOf(account));
});

auth.post('/signup', async c => {
  const { mobile = '', name = '', email = '' } = await c.req.json<Partial<Shopper>>();
  const errors = {
    ...(!MOBILE.test(mobile) && { mobile: 'Invalid mobile number' }),
    ...(!name.trim() && { name: 'Name is required' }),
  };
  if (Object.keys(errors).length) return refuse(c, 400, Object.values(errors)[0] ?? '', { errors });
  const world = c.get('world');
  const known = accountWith(world, mobile);
  // Until the number is confirmed, the details can be sent again, corrected or after a lost answer.
  if (known && !unconfirmedOf(world).has(mobile)) return refuse(c, 409, 'This number already has an account');
  const details = { mobile, name: name.trim(), email };
  const { token, ...profile } = profileOf(
    known ? Object.assign(known, details) : openAccount(world, details),
  );
  unconfirmedOf(world).add(mobile);
  return answer(c, profile);
});
