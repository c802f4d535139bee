import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { act } from '@testing-library/react-native';

class Refusal {
  constructor(readonly envelope: ApiEnvelope) {}
}

/** The service answers, and says no. */
export const refusal = (statusCode: number, statusMessage = '') => new Refusal({ statusCode, statusMessage });

/**
 * Stands in for the consumer service. `answers`: "GET /stores/lune", with or without its query → the data that
 * comes, a `refusal`, an `Error` where the connection fails, or a promise of these; a function (a `jest.fn`, for
 * instance) is given what was sent. What it doesn't know it refuses. `asked` lists the requests as they come.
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

/** Where nothing that can be seen tells of an answer. */
export const receiveAnswers = () => act(() => new Promise(resolve => setTimeout(resolve, 5)));
