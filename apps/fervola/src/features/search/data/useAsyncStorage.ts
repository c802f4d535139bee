import { useReactiveVar } from '@apollo/client/react';
import { dinerVariable } from '@fervola/graphql/ApolloContext';
import { getStorageData, STORAGE_CONSTANTS, updateStorageData } from '@fervola/graphql/deviceStorage';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { type RecentSearch, readRecentSearches, withRecentSearch } from '../logic/recentSearches';

const { RECENT_SEARCH_STORAGE_STRING } = STORAGE_CONSTANTS;

let lastPush = Promise.resolve();

async function store(entry: RecentSearch) {
  const list = readRecentSearches(await getStorageData(RECENT_SEARCH_STORAGE_STRING));
  await updateStorageData(RECENT_SEARCH_STORAGE_STRING, JSON.stringify(withRecentSearch(list, entry)));
}

/** Writes one entry after the other: two at once would each store a list without the other's entry. */
export function pushRecentSearchToStore({ label, ...entry }: Partial<RecentSearch>): Promise<void> {
  if (!label) return Promise.resolve();
  lastPush = lastPush.then(() => store({ label, ...entry })).catch(() => {});
  return lastPush;
}

/** The diner's last searches, read whenever the screen comes into view. */
export function useAsyncStorage(key: string) {
  const [stored, setStored] = useState<string | null>(null);
  const diner = useReactiveVar(dinerVariable);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another diner has searched for other things.
  const retrieveData = useCallback(() => {
    getStorageData(key).then(setStored, () => {});
  }, [key, diner]);
  useFocusEffect(retrieveData);
  return { state: useMemo(() => readRecentSearches(stored), [stored]) };
}
