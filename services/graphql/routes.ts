import { readFileSync } from 'node:fs';
import { buildSchema, GraphQLError, graphql } from 'graphql';
import { Hono } from 'hono';
import type { Services } from '../worlds.ts';
import { appConfig, onboardingInfo } from './appConfig.ts';
import {
  bookedDealDetail,
  bookingsListDetail,
  cancelBooking,
  paymentSuccess,
  redeemDeal,
} from './bookings/pages.ts';
import {
  cartPaymentLink,
  cartRestaurant,
  cartScreen,
  createOrder,
  dealCartScreen,
  payCart,
} from './carts/pages.ts';
import { buyDealLanding, buyEventLanding, dealCatalog } from './deals/pages.ts';
import { askerOf, dinerOf } from './diners.ts';
import { getCollectionsDetail } from './feed/collections.ts';
import { homeBase, homeListing } from './feed/home.ts';
import { payBillLanding } from './payBill.ts';
import { galleryBase, markUnmarkFavorite, rdpBase } from './restaurantPage.ts';
import { preSearchLanding, searchExploration, searchSuggestions } from './search.ts';

/** A function for each root field of the schema; it gets the field's arguments and the `Asker`. */
export const answers = {
  appConfig,
  bookedDealDetail,
  bookingsListDetail,
  buyDealLanding,
  buyEventLanding,
  cancelBooking,
  cartPaymentLink,
  cartRestaurant,
  cartScreen,
  createOrder,
  dealCartScreen,
  dealCatalog,
  galleryBase,
  getCollectionsDetail,
  homeBase,
  homeListing,
  markUnmarkFavorite,
  onboardingInfo,
  payBillLanding,
  paymentSuccess,
  preSearchLanding,
  rdpBase,
  redeemDeal,
  searchExploration,
  searchSuggestions,
};

export const schema = buildSchema(
  readFileSync(new URL('../../apps/fervola/src/graphql/schema.graphql', import.meta.url), 'utf8'),
);

function withCode(error: GraphQLError) {
  const { message, extensions, originalError } = error;
  if (originalError && !(originalError instanceof GraphQLError)) console.error(originalError);
  const code = originalError ? 'INTERNAL_SERVER_ERROR' : 'GRAPHQL_VALIDATION_FAILED';
  return { ...error.toJSON(), extensions: { code, error: message, ...extensions } };
}

type Request = { operationName?: string; variables?: Record<string, unknown>; query?: string };

export const graphqlService = new Hono<Services>();

graphqlService.post('/', async c => {
  const { operationName, variables, query = '' } = await c.req.json<Request>();
  const { data, errors } = await graphql({
    schema,
    source: query,
    operationName,
    variableValues: variables,
    rootValue: answers,
    contextValue: askerOf(c),
  });
  return c.json({ data, ...(errors && { errors: errors.map(withCode) }) });
});

/**
 * The payment page of the simulated host pays a cart, and passes the answer to the app as
 * "PAYMENT_SUCCESSFUL".
 */
graphqlService.post('/payments/:cartId', c => c.json(payCart(dinerOf(c), c.req.param('cartId'))));
