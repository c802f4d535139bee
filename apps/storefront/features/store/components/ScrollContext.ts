import { createContext } from '@storefront/shell/createContext';
import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** What scrolls the store front, for those of its views that lead to another place on the page. */
export const ScrollContext = createContext<RefObject<ScrollViewInstance | null> | null>(null);
