import { gql as read } from '@apollo/client';
import { type DocumentNode, parse } from 'graphql';

/** Operation name → all that is sent. */
const texts = new Map<string | undefined, string>();

const nameOf = ({ definitions: [operation] }: DocumentNode) =>
  operation && 'name' in operation ? operation.name?.value : undefined;

/**
 * A query whose answer is taken as it comes, never filed in the cache. The client need not know what lies in the
 * answer then: to read such a long text, and to go through it again for each request, would hold up the start.
 */
export function gql([text = '']: TemplateStringsArray) {
  const [head] = /^[^{]*{[^{]*/.exec(text) ?? [];
  const document = read(`${head}}`);
  texts.set(nameOf(document), text);
  return document;
}

export const textOf = (document: DocumentNode) => texts.get(nameOf(document));

/** For whoever answers it inside the app. */
export function wholeDocument(document: DocumentNode) {
  const text = textOf(document);
  return text ? parse(text) : document;
}
