import { createContext, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** What scrolls the store front, for those of its views that lead to another place on the page. */
export const ScrollContext = createContext<RefObject<ScrollView | null> | null>(null);
