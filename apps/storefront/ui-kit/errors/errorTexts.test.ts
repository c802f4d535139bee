import { HttpClientError } from '@platform/HttpClientError';
import { ApiError } from '@storefront/shell/api/ApiError';
import { getErrorDescription, getErrorTitle } from './errorTexts';

const apiError = (statusCode: number, statusMessage: string) =>
  new ApiError('call failed', { statusCode, statusMessage });
const CONNECTION = expect.stringContaining('wifi/4G');
const LATER = "Something's not right. Please try again later.";

it.each([
  ['no connection', new HttpClientError('Network Error', '/x'), 'Connection Error', CONNECTION],
  ['an aborted task', new Error('The task was ABORTED'), null, CONNECTION],
  ['a record that says aborted', { message: 'aborted' }, null, CONNECTION],
  ['a refusal with a text', apiError(400, 'Pincode is wrong'), 'Bad Request', 'Pincode is wrong'],
  ['a refusal without a text', apiError(429, ''), 'Too many requests', ''],
  ['a server fault', apiError(503, 'stack trace'), 'Ooops!', LATER],
  ['a fault told as a refusal', apiError(400, 'Internal Server Error'), 'Bad Request', LATER],
  ['another failure', new Error('x is undefined'), null, null],
  ['nothing', null, null, null],
  ['a text', 'broken', null, null],
])('names %s', (_, error, title, description) => {
  expect(getErrorTitle(error)).toBe(title);
  expect(getErrorDescription(error)).toEqual(description);
});
