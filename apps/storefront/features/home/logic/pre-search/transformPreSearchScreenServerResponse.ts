import type { WidgetRecord } from '../../widgets/widgetRecord';
import { PSP_COPIES } from './copies';
import { transformCarouselWidgetV2 } from './transformCarouselWidgetV2';

type SearchBar = { marqueeText?: string[] };
type Keywords = { keywords?: string[] };

/** What a shopper sees before the first letter of a search, ready to be drawn. */
export const transformPreSearchScreenServerResponse = ({ widgets }: { widgets: WidgetRecord[] }) => ({
  widgets: widgets.map(transform),
});

function transform(widget: WidgetRecord): WidgetRecord {
  const { id, type, title, context, data } = widget;
  switch (type) {
    case 'SEARCH_BAR_WIDGET': {
      const text = (data as SearchBar | undefined)?.marqueeText?.[0];
      const marqueeText = [text ?? PSP_COPIES.SEARCH_INPUT_MARQUEE_FALLBACK];
      return { id, type, data: { marqueeText, isInputEnabled: true } };
    }
    case 'KEYWORDS_WIDGET': {
      const subType = context?.subType;
      const isPast = subType === 'PAST_SEARCHES';
      const { PAST, TRENDING } = PSP_COPIES.KEYWORDS_WIDGET.ANALYTICS;
      const event = { category: (isPast ? PAST : TRENDING).CATEGORY };
      return {
        id,
        type,
        title,
        data: {
          keywords: (data as Keywords | undefined)?.keywords,
          keywordIcon: isPast ? 'History' : 'Trending',
        },
        context: { subType },
        analytics: { clickEventData: event, impressionEventData: event },
      };
    }
    case 'DIVIDER_WIDGET':
      return { id, type };
    case 'CAROUSEL_WIDGET_V2':
      return context?.subType === 'RECENT_DORIV'
        ? transformCarouselWidgetV2(widget as Parameters<typeof transformCarouselWidgetV2>[0])
        : widget;
    default:
      return widget;
  }
}

/** Gives the keywords widget an action for a pressed keyword. */
export const enrichKeywordWidgetCta = (widget: WidgetRecord, onPress: (keyword: string) => void) => ({
  ...widget,
  data: { ...(widget.data as object | undefined), onPress },
});
