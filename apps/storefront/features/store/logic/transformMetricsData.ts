import { getMediaUrl } from '@storefront/ui-kit/media/appMediaUrls';
import type { StoreRecord } from '../data/StoreDetail';
import { formatToReadableString } from './formatToReadableString';

const LOGOS = 'static-assets/social-metrics-logos';

/** Figures from other platforms, in the seller's order; texts that the seller wrote stay as they are. */
export const transformMetricsData = (metrics: StoreRecord['socialMetrics'] = []) =>
  metrics
    .filter(metric => metric?.type)
    .map(metric => ({
      ...metric,
      header: String(metric.type === 'CUSTOM' ? metric.header : formatToReadableString(metric.header ?? '')),
      logo: metric.logo || getMediaUrl(`${LOGOS}/${metric.type.toLowerCase()}`, {}, true),
      icon: metric.type === 'GOOGLE_REVIEW' ? 'StarFilled' : undefined,
    }))
    .sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0));
