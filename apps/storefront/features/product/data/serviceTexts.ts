import type { IconName } from '@storefront/design/icons/icons';
import type { ProductRecord } from '@storefront/features/store/data/CatalogView';

/** The icons for the ways in which a seller meets the shopper. */
export const CHANNEL_ICON_MAP: Readonly<Record<string, { text: string; icon: IconName }>> = {
  WHATSAPP: { text: 'Whatsapp Call', icon: 'Whatsapp' },
  'G-MEET': { text: 'Google Meet', icon: 'Calendar' },
  ZOOM: { text: 'Zoom Meeting', icon: 'Video' },
  'PHONE CALL': { text: 'Phone Call', icon: 'Phone' },
  FORM: { text: 'Form', icon: 'Book' },
};

/** The icon for any other way. */
export const DEFAULT_CHANNEL_ICON: IconName = 'Tag';

export const DURATION_STRING_MAP: Readonly<Record<string, { singularText: string; pluralText: string }>> = {
  MINS: { singularText: 'minute', pluralText: 'minutes' },
  DAYS: { singularText: 'day', pluralText: 'days' },
  WEEKS: { singularText: 'week', pluralText: 'weeks' },
  MONTHS: { singularText: 'month', pluralText: 'months' },
  SESSIONS: { singularText: 'session', pluralText: 'sessions' },
};

/** As in "3 weeks"; empty when either part is missing. */
export function getProductDurationText({ value, unit }: Partial<ProductRecord['productDuration']> = {}) {
  const words = unit && DURATION_STRING_MAP[unit];
  if (!value || !words) return '';
  return `${value} ${value > 1 ? words.pluralText : words.singularText}`;
}
