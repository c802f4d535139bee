// biome-ignore lint/style/noRestrictedImports: a sheet lies outside the list that opened it
import { createContext, type RefObject, use, useEffect } from 'react';
import type { HostInstance } from 'react-native';
import type { ListServices } from '../widgetRecord';
import { type CardAnalytics, fireARDEvent } from './fireARDEvent';
import { useVisibleContent } from './useVisibleContent';

/**
 * The visibility and scroll position of the list around a card. A context, so that only the components that
 * use them are drawn again.
 */
export const CardRowContext = createContext<Pick<ListServices, 'isVisible' | 'scrollPos'>>({});

type Props = {
  content: RefObject<HostInstance | null>;
  event: Parameters<typeof fireARDEvent>[0];
  analyticsData: CardAnalytics;
};

/** Draws nothing; records an impression each time that all of a view has been seen. */
export function SeenWhole({ content, event, analyticsData }: Props) {
  const { isVisible, scrollPos } = use(CardRowContext);
  const isSeen = useVisibleContent({ isParentVisible: isVisible, scrollPos, content });
  useEffect(() => {
    if (isSeen) fireARDEvent(event, 'IMPRESSION', analyticsData);
  }, [isSeen, event, analyticsData]);
  return null;
}
