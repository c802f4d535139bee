import type { ChatProviderAdapter } from './ChatProviderAdapter';
import { PubNubProvider, type PubNubSettings } from './PubNubProvider';

export function getProvider(settings: PubNubSettings, type: string): ChatProviderAdapter {
  if (type !== 'pubnub') throw new Error('invalid provider type specified');
  return new PubNubProvider(settings);
}
