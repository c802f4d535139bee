import { Hono } from 'hono';
import { answer } from '../envelope.ts';
import { CONFIG_INFO } from '../seeds/configInfo.ts';
import type { Services } from '../worlds.ts';
import { appointments } from './appointments.ts';
import { auth } from './auth.ts';
import { carts, storeCarts } from './carts.ts';
import { delivery } from './delivery.ts';
import { home } from './home.ts';
import { search } from './search.ts';
import { withSession } from './shoppers.ts';
import { follows, stores } from './stores.ts';
import { addresses, user } from './user.ts';

export const consumer = new Hono<Services>();

consumer.use(withSession);
consumer.get('/api/v1/config', c => answer(c, CONFIG_INFO));
consumer.route('/api/v1/home', home);
consumer.route('/api/v1/stores', stores);
consumer.route('/api/v1/stores', delivery);
consumer.route('/api/v1/stores', appointments);
consumer.route('/api/v1/stores', storeCarts);
consumer.route('/api/v1/carts', carts);
consumer.route('/api/v2/stores', follows);
consumer.route('/api/v1/auth', auth);
consumer.route('/api/v1/user', user);
consumer.route('/api/v1/users/addresses', addresses);
consumer.route('/api/v1', search);
