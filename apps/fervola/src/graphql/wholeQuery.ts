import { gql as read } from '@apollo/client';
import { type DocumentNode, parse } from 'graphql';

/** Operation name → its whole text. */
const texts = new Map<string | undefined, string>();

const nameOf = ({ definitions: [operation] }: DocumentNode) =>
  operation && 'name' in operation ? operation.name?.value : undefined;

/**
 * A query whose answer is used as it comes, never stored in the cache. So the client needs to know only its
 * top fields: parsing the long text, and going through it for each request, would delay the start.
 */
export function gql([text = '']: TemplateStringsArray) {
  const [head] = /^[^{]*{[^{]*/.exec(text) ?? [];
  const document = read(`${head}}`);
  texts.set(nameOf(document), text);
  return document;
}

export const textOf = (document: DocumentNode) => texts.get(nameOf(document));

/** The full document, for the mock that answers inside the app. */
export function wholeDocument(document: DocumentNode) {
  const text = textOf(document);
  return text ? parse(text) : document;
}
