import { type HttpAnswer, pathOf } from '@platform/HttpClient';
import { Analytics } from './Analytics';
import { MESSAGE_SET_PATH } from './eventQueue';

/** Paths without metrics: those of the collector itself would cause new ones without end. */
const BLACKLIST = [MESSAGE_SET_PATH];
const METRICS = ['metrics', 'requestId', 'responseTime'] as const;
const NO_STATUS = 9999;

/** Records a request's duration and result, without its query and body, which contain secrets. */
export function recordApiMetrics({ endpoint, requestHeaders, body, responseTime }: HttpAnswer) {
  const path = pathOf(endpoint);
  if (BLACKLIST.some(end => path.endsWith(end))) return;
  const statusCode = (body as { statusCode?: unknown } | null | undefined)?.statusCode;
  Analytics.customEvent({
    category: METRICS,
    action: 'api',
    label: path,
    value: typeof statusCode === 'number' ? statusCode : NO_STATUS,
    context: { requestId: requestHeaders['request-id'] ?? '-', responseTime },
  });
}
