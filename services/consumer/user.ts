import { Hono } from 'hono';
import { answer, refuse } from '../envelope.ts';
import type { Services } from '../worlds.ts';
import { profileOf } from './auth.ts';
import { isActive, ordersOf } from './orders.ts';
import { type Address, ownerOf, shopperOf, signedInOnly } from './shoppers.ts';

export const user = new Hono<Services>();

user.get('/details', c => answer(c, { hasActiveOrder: ordersOf(c.get('world'), ownerOf(c)).some(isActive) }));

user.post('/feedback', c => answer(c, {}));

user.use(signedInOnly);

user.get('/profile', c => answer(c, profileOf(shopperOf(c))));

user.put('/profile', async c => {
  const { name } = await c.req.json<{ name?: string }>();
  if (!name?.trim()) return refuse(c, 400, 'Name is required', { errors: { name: 'Name is required' } });
  const shopper = shopperOf(c);
  shopper.name = name.trim();
  return answer(c, profileOf(shopper));
});

user.post('/profile', async c => {
  const { userEmail, whatsAppNotifEnabled } = await c.req.json<{
    userEmail?: string;
    whatsAppNotifEnabled?: boolean;
  }>();
  const shopper = shopperOf(c);
  shopper.email = userEmail ?? shopper.email;
  shopper.whatsAppNotifEnabled = whatsAppNotifEnabled ?? shopper.whatsAppNotifEnabled;
  return answer(c, { userEmail: shopper.email, whatsAppNotifEnabled: shopper.whatsAppNotifEnabled });
});

user.get('/attributes', c => {
  const { email, whatsAppNotifEnabled } = shopperOf(c);
  return answer(c, { userEmail: email, whatsAppNotifEnabled });
});

export const addresses = new Hono<Services>();

addresses.use(signedInOnly);

addresses.get('/', c => answer(c, shopperOf(c).addresses));

addresses.post('/', async c => {
  const { annotation, ...sent } = await c.req.json<Partial<Address> & { annotation?: string }>();
  const missing = (['address', 'city', 'state', 'postalCode'] as const).find(field => !sent[field]);
  if (missing) return refuse(c, 400, 'Please complete the address', { errors: { [missing]: 'Missing' } });
  const shopper = shopperOf(c);
  const address: Address = {
    address: '',
    addressLine2: '',
    formattedAddress: '',
    locality: '',
    city: '',
    state: '',
    country: 'India',
    lat: '',
    lng: '',
    postalCode: '',
    ...sent,
    id: 1 + Math.max(600, ...shopper.addresses.map(({ id }) => id)),
    tags: [],
    annotations: annotation ? [annotation] : [],
    displayName: annotation ?? '',
  };
  shopper.addresses.unshift(address);
  return answer(c, address);
});
