import { AppGlobals } from './AppGlobals';

export function getMediaBaseUrl() {
  return `${AppGlobals.mediaConfig.mediaBaseUrl}/brenzo/`;
}
