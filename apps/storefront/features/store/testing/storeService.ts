import { network } from '@platform/network';
import { answer } from '@platform/testing/answer';
import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { act } from '@testing-library/react-native';

type Answer = ApiEnvelope | Promise<ApiEnvelope>;

/** Stands in for the consumer service: "GET /stores/lune" → what it answers. What it doesn't know it refuses. */
export const storeService = {
  answers: {} as Record<string, Answer>,
  asked: [] as string[],

  start() {
    storeService.answers = {};
    storeService.asked = [];
    network.send = async ({ method, url }) => {
      const { pathname, search } = new URL(url);
      const request = `${method} ${pathname.replace(/^\/api\/v\d/, '')}${search}`;
      storeService.asked.push(request);
      return answer((await storeService.answers[request]) ?? { statusCode: 404, statusMessage: 'Unknown' });
    };
  },
};

export const receiveAnswers = () => act(() => new Promise(resolve => setTimeout(resolve, 5)));

export const success = (data: unknown): ApiEnvelope => ({ statusCode: 0, data });
