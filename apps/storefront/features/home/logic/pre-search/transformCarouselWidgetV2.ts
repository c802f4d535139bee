import { PRODUCT_IMAGE_FALLBACK, STORE_BRAND_FALLBACK } from '@storefront/shell/constants/mediaIds';
import { entriesOf } from '@storefront/ui-kit/format/entriesOf';
import type { CtaRecord, WidgetRecord } from '../../widgets/widgetRecord';
import { PSP_COPIES } from './copies';

type Creative = { id: string; type?: string };

/** A store (`entity` "STORE") or a product, as the server sends it. */
export type CarouselCard = {
  id: string;
  entity?: string;
  name?: string;
  slug?: string;
  cta?: CtaRecord;
  creatives?: Creative[];
};

/** The events that a view sends when it is seen and when it is pressed. */
export type ViewEvents = NonNullable<WidgetRecord['analytics']>;

const { ANALYTICS } = PSP_COPIES.CAROUSEL_WIDGET_V2;

const sameFor = (event: ViewEvents['clickEventData']): ViewEvents => ({
  clickEventData: event,
  impressionEventData: event,
});

/** A carousel's record with all that its views need: pictures, where each card leads, what is reported of it. */
export function transformCarouselWidgetV2({
  id,
  type,
  title,
  context,
  cta,
  data,
}: WidgetRecord<{ cards?: CarouselCard[] }>) {
  return {
    id,
    type,
    title,
    context,
    cta: {
      link: cta?.link ?? '',
      type: cta?.type ?? 'RECENT_DORIV',
      text: cta?.text ?? PSP_COPIES.RECENT_DORIV_WIDGET_CTA_FALLBACK,
    },
    data: { cards: (data?.cards ?? []).map((card, index) => transformCard(card, index + 1, id)) },
    analytics: sameFor({ category: ANALYTICS.SEE_ALL.CATEGORY, context: id }),
  };
}

function transformCard(
  { id, entity, name, slug, cta, creatives }: CarouselCard,
  value: number,
  context: string,
) {
  const isStore = entity === 'STORE';
  const pictures = entriesOf(creatives);
  const fallback = { id: isStore ? STORE_BRAND_FALLBACK : PRODUCT_IMAGE_FALLBACK, type: 'IMAGE' };
  return {
    id,
    entity,
    name,
    slug,
    cta: { type: isStore ? 'STORE_HOME' : 'PRODUCT_PAGE', link: cta?.link ?? slug ?? id },
    creatives: pictures.length ? pictures.map(({ id, type }) => ({ id, type })) : [fallback],
    analytics: sameFor({ category: ANALYTICS.CARD.CATEGORY, label: id, value, context }),
  };
}
