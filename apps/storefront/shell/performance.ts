import { BrenzoRNModule } from './host/BrenzoRNModule';

/** The timings that the host's performance monitor knows, by name. */
export const TREVIK_EVENTS = {
  LOAD_TIME: {
    APP: 'doriv_loadtime_app',
    STORE_FRONT: 'doriv_loadtime_storefront',
    STORE_CARD: 'doriv_store_card_load_time',
    STORE_FRONT_SSR: 'doriv_storefront_ssr_loadtime',
  },
} as const;

/** Start and stop the host's timers. */
export const startPerfMarker = (name: string) => BrenzoRNModule.getInstance().startPerfMonitor(name);
export const stopPerfMarker = (name: string) => BrenzoRNModule.getInstance().stopPerfMonitor(name);

// These functions do nothing, as the host takes these times itself. Their calls mark where each timing begins
// and ends.
export function recordAppLoadTime(_name: string) {}
export function startCustomEvent(_name: string) {}
export function endCustomEvent(_name: string) {}
