import type { DocumentNode } from 'graphql';

/** "_query" for a query; the operation's name and this make up the names of its events. */
export function getQueryTypeWithPrefix(operation: { query: DocumentNode }) {
  const definition = operation.query.definitions[0];
  return definition && 'operation' in definition ? `_${definition.operation}` : '';
}
