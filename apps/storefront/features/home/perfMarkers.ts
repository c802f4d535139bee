import { PAGE_LOAD_EVENT_NAME, SCREEN_NAME } from '@storefront/navigation/loadEvents';
import { BrenzoRNModule } from '@storefront/shell/host/BrenzoRNModule';

/** The host's stopwatches. */
export const startPerfMarker = (name: string) => BrenzoRNModule.getInstance().startPerfMonitor(name);
export const stopPerfMarker = (name: string) => BrenzoRNModule.getInstance().stopPerfMonitor(name);

export const getHomePageLoadEventName = () => `${PAGE_LOAD_EVENT_NAME}_${SCREEN_NAME.HOME.toLowerCase()}`;
