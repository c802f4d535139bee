import type { DocumentNode } from 'graphql';

/** "_query" for a query: the end of an operation's event names. */
export function getQueryTypeWithPrefix(operation: { query: DocumentNode }) {
  const definition = operation.query.definitions[0];
  return definition && 'operation' in definition ? `_${definition.operation}` : '';
}
