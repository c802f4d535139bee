import { createContext } from '@storefront/shell/createContext';
import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** The store front's scroll view, for components that scroll to another place on the page. */
export const ScrollContext = createContext<RefObject<ScrollViewInstance | null> | null>(null);
