import { wholeDocument } from '@fervola/graphql/wholeQuery';
import type { DocumentNode, FragmentDefinitionNode, SelectionSetNode } from 'graphql';

type Given = Record<string, unknown>;

/** A complete answer to an operation: the given fields, and null for all others. */
export function wholeAnswer(document: DocumentNode, given: Given) {
  const { definitions } = wholeDocument(document);
  const isFragment = (one: (typeof definitions)[number]) => one.kind === 'FragmentDefinition';
  const fragments = new Map(definitions.filter(isFragment).map(one => [one.name.value, one]));
  const [operation] = definitions;

  function fill({ selections }: SelectionSetNode, value: unknown): unknown {
    if (Array.isArray(value)) return value.map(item => fill({ selections } as SelectionSetNode, item));
    if (value == null) return null;
    const known = value as Given;
    const filled: Given = { __typename: 'Record', ...known };
    for (const selection of selections) {
      if (selection.kind === 'Field') {
        const { name, selectionSet } = selection;
        const field = known[name.value] ?? null;
        if (name.value !== '__typename')
          filled[name.value] = selectionSet ? fill(selectionSet, field) : field;
      } else if (selection.kind === 'FragmentSpread') {
        const { typeCondition, selectionSet } = fragments.get(selection.name.value) as FragmentDefinitionNode;
        const part = { __typename: typeCondition.name.value, ...known };
        Object.assign(filled, fill(selectionSet, part));
      } else if (selection.typeCondition?.name.value === known.__typename) {
        Object.assign(filled, fill(selection.selectionSet, known));
      }
    }
    return filled;
  }

  return { data: operation && 'selectionSet' in operation ? fill(operation.selectionSet, given) : null };
}
