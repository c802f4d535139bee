import type { ServiceContext } from './worlds.ts';

/**
 * The consumer and seller services answer every request with HTTP 200; `statusCode` in the body tells the
 * result.
 */
export const answer = (c: ServiceContext, data?: unknown) =>
  c.json({ statusCode: 0, statusMessage: 'OK', data, ...c.get('ids') });

export const refuse = (c: ServiceContext, statusCode: number, statusMessage: string, more: object = {}) =>
  c.json({ statusCode, statusMessage, ...more });
