import { type FieldFunctionOptions, InMemoryCache } from '@apollo/client';
import { WIDGET_TYPE } from '@fervola/shell/enumerations';

type Page = { data?: readonly unknown[] | null };

/** Appends a page that was asked for by offset; a first page replaces the list. */
export function mergeFn(
  existing: Page | undefined,
  incoming: Page,
  { args }: Pick<FieldFunctionOptions, 'args'>,
): Page {
  if (!args?.pageOffset) return incoming;
  return { ...incoming, data: [...(existing?.data ?? []), ...(incoming?.data ?? [])] };
}

export const paginationTypePolicy = {
  searchExploration: { keyArgs: [], merge: mergeFn },
  getCollectionsDetail: { keyArgs: [], merge: mergeFn },
  homeListing: { keyArgs: false as const, merge: mergeFn },
};

/** The one cache of the process, shared by every client. */
export const graphQLCache = new InMemoryCache({
  // Nothing is stored by id, so a result never changes what another query shows.
  dataIdFromObject: () => undefined,
  // Tells Apollo that no other type matches a fragment on one of these; otherwise it warns of each.
  possibleTypes: Object.fromEntries(Object.values(WIDGET_TYPE).map(type => [type, []])),
  typePolicies: {
    Query: {
      fields: paginationTypePolicy,
    },
  },
});
