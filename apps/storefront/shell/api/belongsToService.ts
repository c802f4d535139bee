import { AppConfig } from '../AppConfig';

type Service = 'CONSUMER_SERVICE_HOST' | 'SELLER_SERVICE_HOST' | 'CHAT_SERVICE_HOST';

/**
 * Compares the whole base address, as services may share an origin and differ only by their first path
 * segment.
 */
export function belongsToService(url: string, services: readonly Service[]): boolean {
  return services.some(service => {
    const base = AppConfig[service].replace(/\/+$/, '');
    return base !== '' && url.startsWith(base) && /^([/?#]|$)/.test(url.slice(base.length));
  });
}
