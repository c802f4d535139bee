import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { act } from '@testing-library/react-native';

class Refusal {
  constructor(readonly envelope: ApiEnvelope) {}
}

/** An answer in which the service refuses. */
export const refusal = (statusCode: number, statusMessage = '') => new Refusal({ statusCode, statusMessage });

/**
 * A stand-in for the consumer service. `answers` maps "GET /stores/lune", with or without a query, to the
 * data, a `refusal`, an `Error` for a failed connection, or a promise of these; a function gets the sent
 * body. Unknown requests are refused. `asked` lists all requests in order.
 */
export function serveConsumer(answers: Record<string, unknown>) {
  const service = { answers, asked: [] as string[] };
  network.send = async ({ method, url, body }) => {
    const { pathname, search } = new URL(url);
    const request = `${method} ${pathname.replace(/^.*\/api\/v\d/, '')}`;
    service.asked.push(request + search);

    const key = [request + search, request].find(name => name in service.answers);
    const given = key ? service.answers[key] : refusal(404, 'Unknown');
    const data = await (typeof given === 'function' ? given(body && JSON.parse(String(body))) : given);
    if (data instanceof Error) throw data;
    return answer(data instanceof Refusal ? data.envelope : { statusCode: 0, data });
  };
  return service;
}

/** Waits for answers when nothing on the screen shows that they have arrived. */
export const receiveAnswers = () => act(() => new Promise(resolve => setTimeout(resolve, 5)));
