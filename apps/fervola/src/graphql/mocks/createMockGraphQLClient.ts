import { ApolloClient, ApolloLink } from '@apollo/client';
import { execute } from 'graphql/execution';
import {
  type GraphQLFieldResolver,
  type GraphQLOutputType,
  isListType,
  isObjectType,
  isUnionType,
} from 'graphql/type';
import { buildClientSchema } from 'graphql/utilities';
import { defer } from 'rxjs';
import { graphQLCache } from '../graphQLCache';
import { wholeDocument } from '../wholeQuery';
import { mockResolvers } from './mockResolvers';

const PLACEHOLDERS = new Map<string, unknown>(
  Object.entries({ Int: 1, Float: 1, Boolean: false, JSON: null }),
);

/** A value for a field without a sample: a list of widgets gets one of each kind, a text names its field. */
function placeholder(fieldName: string, type: GraphQLOutputType): unknown {
  if (isListType(type)) {
    return isUnionType(type.ofType)
      ? type.ofType.getTypes().map(({ name }) => ({ __typename: name }))
      : [placeholder(fieldName, type.ofType), placeholder(fieldName, type.ofType)];
  }
  if (isObjectType(type)) return {};
  const name = String(type);
  return PLACEHOLDERS.has(name) ? PLACEHOLDERS.get(name) : fieldName;
}

const fieldResolver: GraphQLFieldResolver<Record<string, unknown>, unknown> = (
  source,
  _variables,
  _context,
  { fieldName, returnType },
) => {
  const given = source[fieldName];
  if (typeof given === 'function') return given();
  return given === undefined ? placeholder(fieldName, returnType) : given;
};

/** Answers every operation inside the app, from samples and the schema. */
export function createMockGraphQLClient() {
  const schema = buildClientSchema(require('../generated/introspection.json'));
  const link = new ApolloLink(({ query, variables, operationName }) =>
    defer(async () =>
      execute({
        schema,
        document: wholeDocument(query),
        operationName,
        variableValues: variables,
        rootValue: mockResolvers.Query(),
        fieldResolver,
      }),
    ),
  );
  return new ApolloClient({ cache: graphQLCache, link });
}
