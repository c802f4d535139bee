import { type GraphQLType, isListType, isObjectType, isUnionType } from 'graphql/type';
import { buildClientSchema } from 'graphql/utilities';
import { BookedDealDetailDocument } from '../generated/bookedDealDetail';
import { CartScreenDocument } from '../generated/cartScreen';
import { HomeBaseDocument } from '../generated/homeBase';
import { RdpBaseDocument } from '../generated/rdpBase';
import { createMockGraphQLClient } from './createMockGraphQLClient';
import { mockResolvers } from './mockResolvers';

const schema = buildClientSchema(require('../generated/introspection.json'));

/** Fields of a sample that the schema doesn't have. */
function strays(value: unknown, type: GraphQLType | undefined, path: string): string[] {
  if (!value || typeof value !== 'object') return [];
  if (isListType(type)) {
    return (value as unknown[]).flatMap((item, index) => strays(item, type.ofType, `${path}[${index}]`));
  }
  const { __typename, ...fields } = value as Record<string, unknown>;
  const own = isUnionType(type) ? type.getTypes().find(({ name }) => name === __typename) : type;
  if (!own) return [path];
  if (!isObjectType(own)) return [];
  const known = own.getFields();
  return Object.entries(fields).flatMap(([name, field]) =>
    known[name] ? strays(field, known[name].type, `${path}.${name}`) : [`${path}.${name}`],
  );
}

it.each(Object.entries(mockResolvers.Query()))('%s holds only what the schema knows', (name, sample) => {
  expect(strays(sample(), schema.getQueryType()?.getFields()[name]?.type, name)).toEqual([]);
});

it('fills a home with the samples, whatever the place', async () => {
  const { data } = await createMockGraphQLClient().query({
    query: HomeBaseDocument,
    variables: { latitude: 1, longitude: 2 },
  });
  expect(data?.homeBase?.mervanNotServicable).toBe(false);
  expect(data?.homeBase?.data?.map(widget => widget?.__typename)).toHaveLength(13);
});

it('makes up what has no sample, one widget of each kind', async () => {
  const client = createMockGraphQLClient();
  const { data } = await client.query({ query: RdpBaseDocument, variables: { restaurantId: '1' } });
  const kinds = data?.rdpBase?.data?.map(widget => widget?.__typename) ?? [];
  expect(new Set(kinds).size).toBe(kinds.length);
  expect(kinds).toContain('MervanYelvoRestaurantShortInfo');
  const cart = await client.query({ query: CartScreenDocument });
  expect(cart.data?.cartScreen?.data?.bill?.fervolaPricingInfo?.billToPayRaw).toBe(909);
  const booking = await client.query({ query: BookedDealDetailDocument });
  expect(booking.data?.bookedDealDetail?.data).toHaveLength(6);
});
