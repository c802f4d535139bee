import { AppConfig } from '../AppConfig';

type Service = 'CONSUMER_SERVICE_HOST' | 'SELLER_SERVICE_HOST' | 'CHAT_SERVICE_HOST';

/** Services may share an origin and differ by their first path segment, so the whole base address counts. */
export function belongsToService(url: string, services: readonly Service[]): boolean {
  return services.some(service => {
    const base = AppConfig[service].replace(/\/+$/, '');
    return base !== '' && url.startsWith(base) && /^([/?#]|$)/.test(url.slice(base.length));
  });
}
