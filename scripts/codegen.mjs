import { appendFileSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { generate } from '@graphql-codegen/cli';
import { buildSchema, introspectionFromSchema, Kind, parse, visit } from 'graphql';

const GRAPHQL = 'apps/fervola/src/graphql';
const FRAGMENTS = `${GRAPHQL}/operations/fragments.graphql`;

/** Inlines all fragments, as operations are sent without named ones. */
function spellOutFragments({ documents }) {
  const fragments = new Map(
    documents
      .flatMap(({ document }) => document.definitions)
      .filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION)
      .map(fragment => [fragment.name.value, fragment.selectionSet.selections]),
  );
  const spelledOut = selections =>
    selections.flatMap(selection =>
      selection.kind === Kind.FRAGMENT_SPREAD ? spelledOut(fragments.get(selection.name.value)) : selection,
    );
  return documents.map(file => ({
    ...file,
    document: visit(file.document, {
      SelectionSet: set => ({ ...set, selections: spelledOut(set.selections) }),
    }),
  }));
}

const dropFragments = ({ documents }) =>
  documents.map(file => ({
    ...file,
    document: visit(file.document, { FragmentDefinition: () => null }),
  }));

/** Adds `__typename`, as the client only does so for queries that it parses. */
const nameTypes = ({ documents }) =>
  documents.map(file => ({
    ...file,
    document: visit(file.document, {
      SelectionSet: (set, _key, parent) =>
        parent?.kind === Kind.OPERATION_DEFINITION
          ? undefined
          : { ...set, selections: [...set.selections, TYPE_NAME] },
    }),
  }));
const TYPE_NAME = { kind: Kind.FIELD, name: { kind: Kind.NAME, value: '__typename' } };

const config = {
  nonOptionalTypename: true,
  useTypeImports: true,
  scalars: { JSON: 'unknown' },
  // Parsed already, as that would delay the start.
  documentMode: 'documentNode',
};

/** Operations whose answers are never stored in the cache. */
const TAKEN_WHOLE = ['homeBase.graphql', 'homeListing.graphql'];

/** A module for each operation, so that a screen only loads its own. */
const operations = readdirSync(`${GRAPHQL}/operations`)
  .map(file => `${GRAPHQL}/operations/${file}`)
  .filter(file => file !== FRAGMENTS)
  .map(file => {
    const isTakenWhole = TAKEN_WHOLE.includes(basename(file));
    const transforms = [spellOutFragments, dropFragments, ...(isTakenWhole ? [nameTypes] : [])];
    return [
      file.replace('/operations/', '/generated/').replace('.graphql', '.ts'),
      {
        documents: [file, FRAGMENTS],
        documentTransforms: transforms.map(transform => ({ transform })),
        plugins: ['typescript-operations', 'typed-document-node'],
        config: isTakenWhole
          ? { ...config, documentMode: 'graphQLTag', gqlImport: '../wholeQuery.ts#gql' }
          : config,
      },
    ];
  });

/** Of a query that is taken whole, only the top is needed in its parsed form. */
function parseTop(file) {
  const code = readFileSync(file, 'utf8');
  const parsed = code.replace(/gql`([^{]*{[^{]*)[^`]*`/, (query, top) => {
    const document = parse(`${top}}`, { noLocation: true });
    return `gql(${JSON.stringify(document)} as unknown as DocumentNode, ${query.slice(3)})`;
  });
  writeFileSync(file, parsed);
}

/** Writes the hooks of an operation beside its document. */
function writeHooks(file) {
  const [first, ...rest] = basename(file, '.ts');
  const name = first.toUpperCase() + rest.join('');
  appendFileSync(
    file,
    `
import { lazyQueryHook, queryHook } from '../operationHooks.ts';
export const use${name}Query = queryHook(${name}Document);
export const use${name}LazyQuery = lazyQueryHook(${name}Document);
`,
  );
}

/** Writes the schema as introspection data, for clients that answer by themselves. */
function writeIntrospection() {
  const schema = buildSchema(readFileSync(`${GRAPHQL}/schema.graphql`, 'utf8'));
  const record = introspectionFromSchema(schema, {
    specifiedByUrl: false,
    directiveIsRepeatable: false,
    schemaDescription: false,
    inputValueDeprecation: false,
    oneOf: false,
  });
  record.__schema.types.sort((one, other) => (one.name < other.name ? -1 : 1));
  writeFileSync(`${GRAPHQL}/generated/introspection.json`, JSON.stringify(record));
}

try {
  await generate({
    silent: true,
    schema: `${GRAPHQL}/schema.graphql`,
    generates: {
      ...Object.fromEntries(operations),
      [`${GRAPHQL}/generated/fragments.ts`]: {
        documents: FRAGMENTS,
        documentTransforms: [{ transform: spellOutFragments }],
        plugins: ['typescript-operations'],
        config,
      },
    },
  });
  for (const [file] of operations) {
    parseTop(file);
    writeHooks(file);
  }
  writeIntrospection();
} catch (error) {
  console.error((error.errors ?? [error]).map(({ message }) => message).join('\n'));
  process.exit(1);
}
