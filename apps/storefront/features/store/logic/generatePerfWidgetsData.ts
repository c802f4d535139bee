import type { StoreRecord } from '../data/StoreDetail';
import { TEST_IDS_SF } from '../testIds';
import { formatToReadableString } from './formatToReadableString';

const { RATINGS, ORDERS, FOLLOWERS } = TEST_IDS_SF.PERF_METRICS;

/** A store's own figures in the form in which they are shown. */
export function generatePerfWidgetsData(metrics: StoreRecord['performanceMetrics']) {
  if (!metrics) return [];
  const orders = metrics.orders ?? 0;
  return [
    {
      icon: 'StarFilled',
      iconColor: 'color-warning-400',
      text: `${metrics.rating ?? 0} (${formatToReadableString(metrics.ratingsCount ?? 0)})`,
      testID: RATINGS,
    },
    {
      icon: 'CatalogFilled',
      iconColor: 'color-tertiary-400',
      text: `${formatToReadableString(orders)} ${orders < 2 ? 'Order' : 'Orders'}`,
      testID: ORDERS,
    },
    {
      icon: 'HeartFilled',
      iconColor: 'color-critical-400',
      text: `${formatToReadableString(metrics.followers ?? 0)} Love this`,
      testID: FOLLOWERS,
    },
  ];
}
