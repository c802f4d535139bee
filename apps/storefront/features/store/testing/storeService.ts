import type { ApiEnvelope } from '@storefront/shell/api/ApiError';
import { act } from '@testing-library/react-native';
import axios from 'axios';

type Answer = ApiEnvelope | Promise<ApiEnvelope>;

/** Stands in for the consumer service: "GET /stores/lune" → what it answers. What it doesn't know it refuses. */
export const storeService = {
  answers: {} as Record<string, Answer>,
  asked: [] as string[],

  start() {
    storeService.answers = {};
    storeService.asked = [];
    axios.defaults.adapter = async config => {
      const { pathname, search } = new URL(axios.getUri(config));
      const request = `${config.method?.toUpperCase()} ${pathname.replace(/^\/api\/v\d/, '')}${search}`;
      storeService.asked.push(request);
      const data = (await storeService.answers[request]) ?? { statusCode: 404, statusMessage: 'Unknown' };
      return { data, status: 200, statusText: '', headers: {}, config };
    };
  },
};

export const receiveAnswers = () => act(() => new Promise(resolve => setTimeout(resolve, 5)));

export const success = (data: unknown): ApiEnvelope => ({ statusCode: 0, data });
