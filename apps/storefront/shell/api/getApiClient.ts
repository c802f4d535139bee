import { type HttpAnswer, observeHttpAnswers } from '@platform/HttpClient';
import { AppEvent, AppEventTypes } from '../AppEvent';
import { recordApiMetrics } from '../analytics/recordApiMetrics';
import { Session } from '../Session';
import { ApiClient } from './ApiClient';
import { belongsToService } from './belongsToService';
import { API_UNAUTHORIZED_CODE } from './statusCodes';

let client: ApiClient | undefined;

/**
 * Our own services may renew the session's ids or end the session. Answers of outside services are ignored,
 * and so are those to requests of a shopper who has left since.
 */
function followSession({ endpoint, requestHeaders, body }: HttpAnswer) {
  const isOurs = belongsToService(endpoint, [
    'CONSUMER_SERVICE_HOST',
    'SELLER_SERVICE_HOST',
    'CHAT_SERVICE_HOST',
  ]);
  if (!isOurs || typeof body !== 'object' || body === null) return;

  const { tid, sid, statusCode } = body as Record<string, unknown>;
  const session = Session.getInstance();
  if ((requestHeaders.token || null) !== (session.token || null)) return;
  if (typeof tid === 'string' && tid && tid !== session.tid) session.tid = tid;
  if (typeof sid === 'string' && sid && sid !== session.sid) session.sid = sid;
  if (statusCode === API_UNAUTHORIZED_CODE) AppEvent.dispatch(AppEventTypes.LOGOUT);
}

/** Creates the one client and starts to watch all answers; a second call changes nothing. */
export function initApiClient(): ApiClient {
  if (!client) {
    client = new ApiClient();
    observeHttpAnswers(recordApiMetrics);
    observeHttpAnswers(followSession);
  }
  return client;
}

export const getApiClient = initApiClient;
