import assert from 'node:assert/strict';
import { readdirSync } from 'node:fs';
import test from 'node:test';
import {
  type DocumentNode,
  type GraphQLOutputType,
  getNullableType,
  isAbstractType,
  isListType,
  isObjectType,
  print,
} from 'graphql';
import { wholeDocument } from '../../apps/fervola/src/graphql/wholeQuery.ts';
import { createApp } from '../app.ts';
import { RESTAURANTS } from './restaurants.ts';
import { answers, schema } from './routes.ts';

const generated = new URL('../../apps/fervola/src/graphql/generated/', import.meta.url);
const documents = new Map<string, string>();
for (const file of readdirSync(generated).filter(name => name.endsWith('.ts'))) {
  const module: Record<string, DocumentNode> = await import(new URL(file, generated).href);
  const [name] = Object.keys(module).filter(name => name.endsWith('Document'));
  if (name) documents.set(file.replace('.ts', ''), print(wholeDocument(module[name] as DocumentNode)));
}

const app = createApp();
const MEERA = { token: 'token-meera', userId: '1001' };
const HERE = { latitude: 12.9719, longitude: 77.6412 };
const restaurantId = RESTAURANTS.find(({ name }) => name === 'Monsoon Table')?.id ?? '';

// biome-ignore lint/suspicious/noExplicitAny: each answer is read where its shape is known
type Answer = { data: any; errors?: { message: string; extensions: { code: string; error: string } }[] };

async function ask(
  operation: string,
  variables: object = {},
  headers: object = MEERA,
  world = 'default',
): Promise<Answer> {
  const response = await app.request('/graphql', {
    method: 'POST',
    headers: {
      'x-preview-world': world,
      latitude: `${HERE.latitude}`,
      longitude: `${HERE.longitude}`,
      ...headers,
    },
    body: JSON.stringify({ operationName: operation, variables, query: documents.get(operation) }),
  });
  const { data, errors } = await response.json();
  return { data: data?.[operation], errors };
}

/**
 * The fields in an answer that the schema lacks: a misspelt one would reach the app as null, without an
 * error.
 */
function strangers(value: unknown, declared: GraphQLOutputType, path: string): string[] {
  const type = getNullableType(declared);
  if (value === null || value === undefined) return [];
  if (isListType(type)) {
    return Array.isArray(value)
      ? value.flatMap((item, at) => strangers(item, type.ofType, `${path}.${at}`))
      : [`${path}: no list`];
  }
  const record = value as Record<string, unknown>;
  const actual = isAbstractType(type) ? schema.getType(String(record.__typename)) : type;
  if (!isObjectType(actual)) return isAbstractType(type) ? [`${path}: no member of ${type}`] : [];
  const fields = actual.getFields();
  return Object.entries(record).flatMap(([name, inner]) => {
    if (name === '__typename' || inner === undefined) return [];
    const field = fields[name];
    return field ? strangers(inner, field.type, `${path}.${name}`) : [`${path}.${name}`];
  });
}

const returned = new Map<string, unknown>();
for (const [name, answer] of Object.entries(answers) as [string, (...given: unknown[]) => unknown][]) {
  Object.assign(answers, {
    [name]: (...given: unknown[]) => {
      returned.set(name, answer(...given));
      return returned.get(name);
    },
  });
}

const VARIABLES: Record<string, object> = {
  homeBase: HERE,
  homeListing: HERE,
  preSearchLanding: HERE,
  getCollectionsDetail: { ...HERE, collectionId: '80409' },
  searchSuggestions: { str: 'ta' },
  searchExploration: { type: 'Restaurant', id: restaurantId },
  cartScreen: { restaurantId, billedAmount: 2400, couponCode: 'FERVOLA150', subscriptionPlanId: 'yelvo-3' },
  dealCartScreen: {
    restaurantId,
    dealCategory: 'Pre-Book',
    tolqSlot: { itemId: `${restaurantId}-cover`, count: 2, reservationTime: '2030-05-04T19:30' },
  },
  cartPaymentLink: { cartAmount: 1, cartAmountWithoutDiscount: 1, storeId: 'none', couponCode: '' },
  markUnmarkFavorite: { favorite: true, entityId: restaurantId },
  buyEventLanding: {
    restaurant_id: RESTAURANTS.find(({ highlights }) => highlights.includes('Live music'))?.id,
  },
};

async function firstOrder() {
  const { data } = await ask('bookingsListDetail');
  return data.data[0].data.bookedDealList[0].ticketCtx.orderId as string;
}

test('every operation of the app is answered without an error, with fields that the schema knows', async t => {
  const orderId = await firstOrder();
  for (const operation of documents.keys()) {
    await t.test(operation, async () => {
      const field = schema.getQueryType()?.getFields()[operation];
      const given = { restaurantId, orderId, ...VARIABLES[operation] };
      const known = Object.fromEntries(
        Object.entries(given).filter(([name]) => field?.args.some(arg => arg.name === name)),
      );
      const { data, errors } = await ask(operation, known);
      assert.equal(errors, undefined);
      assert.ok(data);
      if (field) assert.deepEqual(strangers(returned.get(operation), field.type, operation), []);
    });
  }
});

test('a listing goes on page by page and ends', async () => {
  const ids: string[] = [];
  let pageOffset = null;
  do {
    const { data }: Answer = await ask('homeListing', { ...HERE, pageOffset });
    for (const { type, data: tile } of data.data)
      if (type === 'MervanYelvoRestaurant') ids.push(tile.info.id);
    pageOffset = data.pageOffset;
  } while (pageOffset);
  assert.equal(ids.length, RESTAURANTS.filter(({ city }) => city === 'Bengaluru').length);
  assert.equal(new Set(ids).size, ids.length);
});

test('a paid cart becomes one booking, seen by its diner alone', async () => {
  const { data: cart } = await ask('dealCartScreen', VARIABLES.dealCartScreen);
  const { data: pay } = await ask('cartPaymentLink', {
    ...VARIABLES.cartPaymentLink,
    storeId: cart.paymentData.cartId,
  });
  const paid = async () => {
    const answer = await app.request(`/graphql/payments/${pay.data}`, { method: 'POST', headers: MEERA });
    return (await answer.json()).orderId as string;
  };
  const orderId = await paid();
  assert.equal(await paid(), orderId);

  const { data } = await ask('bookedDealDetail', { orderId });
  assert.equal(
    data.data.find((one: { type: string }) => one.type === 'DealsInfo').data.bookedDealList[0].guestCount,
    '2',
  );
  const { errors } = await ask('bookedDealDetail', { orderId }, { token: 'token-arjun', userId: '1002' });
  assert.equal(errors?.[0]?.extensions.code, 'ORDER_NOT_FOUND');
});

test('a cover charge pays for bills until it is used up', async () => {
  const pay = async (billedAmount: number) => {
    const bill = { restaurantId, billedAmount, dealCategory: 'Pre-Book' };
    const { data } = await ask('cartScreen', bill, MEERA, 'cover');
    await ask('createOrder', {}, MEERA, 'cover');
    return data.data.footer?.coverChargeRemainingText;
  };
  // The seeded booking cost ₹98; a bill there is 35% less.
  assert.equal(await pay(100), '₹33 of your cover charge is left');
  assert.equal(await pay(40), '₹7 of your cover charge is left');
  assert.equal(await pay(40), undefined);
});

test('a bill can be paid at a booked table, not with a voucher or ticket', async () => {
  const { data } = await ask('bookingsListDetail', {}, MEERA, 'booked');
  const cards: { dealCategory: string; actionCta: { text: string }[] }[] = data.data[0].data.bookedDealList;
  const payable = cards.filter(({ actionCta }) => actionCta.some(({ text }) => text === 'Pay bill'));
  assert.deepEqual(
    new Set(payable.map(({ dealCategory }) => dealCategory)),
    new Set(['RESERVATION', 'Pre-Book']),
  );
});

test('a refused coupon leaves the cart as it was, with the reason', async () => {
  const { data } = await ask('cartScreen', {
    restaurantId,
    billedAmount: 600,
    couponCode: 'FERVOLA150',
    isCouponAPI: true,
  });
  assert.equal(data.statusCode, 120);
  assert.match(data.statusMessage, /above ₹900/);
  assert.equal(data.data.coupon, null);
});
