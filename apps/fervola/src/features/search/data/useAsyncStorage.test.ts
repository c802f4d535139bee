import { getStorageData, STORAGE_CONSTANTS, updateStorageData } from '@fervola/graphql/deviceStorage';
import type { RecentSearch } from '../logic/recentSearches';
import { pushRecentSearchToStore } from './useAsyncStorage';

const KEY = STORAGE_CONSTANTS.RECENT_SEARCH_STORAGE_STRING;
const search = (label: string, id = label) => ({ label, type: 'Cuisine', id });

async function stored() {
  const list: RecentSearch[] = JSON.parse((await getStorageData(KEY)) ?? '[]');
  return list.map(({ label }) => label);
}

const cases = [
  { name: 'puts the newest first', before: ['A', 'B'], pushed: [search('C')], after: ['C', 'A', 'B'] },
  {
    name: 'moves a known one up',
    before: ['A', 'B', 'C'],
    pushed: [search('c', 'C')],
    after: ['c', 'A', 'B'],
  },
  {
    name: 'forgets the sixth',
    before: ['A', 'B', 'C', 'D', 'E'],
    pushed: [search('F')],
    after: ['F', 'A', 'B', 'C', 'D'],
  },
  {
    name: 'keeps two that come at once',
    before: ['A'],
    pushed: [search('B'), search('C')],
    after: ['C', 'B', 'A'],
  },
  { name: 'passes over one without a name', before: ['A'], pushed: [search('', '9')], after: ['A'] },
];

it.each(cases)('$name', async ({ before, pushed, after }) => {
  await updateStorageData(KEY, JSON.stringify(before.map(label => search(label))));
  await Promise.all(pushed.map(pushRecentSearchToStore));
  expect(await stored()).toEqual(after);
});

it.each(['null', '{}', 'no json'])('begins anew where %s was stored', async text => {
  await updateStorageData(KEY, text);
  await pushRecentSearchToStore(search('A'));
  expect(await stored()).toEqual(['A']);
});
