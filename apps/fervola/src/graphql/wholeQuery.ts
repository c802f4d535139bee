import { type DocumentNode, parse } from 'graphql';

/** Operation name → its whole text. */
const texts = new Map<string | undefined, string>();

const nameOf = ({ definitions: [operation] }: DocumentNode) =>
  operation && 'name' in operation ? operation.name?.value : undefined;

/**
 * A query whose answer is used as it comes, never stored in the cache. So the client needs to know only its
 * top fields: going through the whole query for each request would delay the start.
 */
export function gql(top: DocumentNode, text: string) {
  texts.set(nameOf(top), text);
  return top;
}

export const textOf = (document: DocumentNode) => texts.get(nameOf(document));

/** The full document, for the mock that answers inside the app. */
export function wholeDocument(document: DocumentNode) {
  const text = textOf(document);
  return text ? parse(text) : document;
}
