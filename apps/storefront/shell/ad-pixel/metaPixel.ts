import { HttpClient } from '@platform/HttpClient';
import { Logger } from '../Logger';
import { type PixelAudience, pixelEvent } from './pixelEvent';

const GRAPH_API_URL = process.env.EXPO_PUBLIC_META_GRAPH_API_URL ?? 'https://graph.facebook.com/v21.0';

type PixelSettings = {
  metaPixelId?: string | null;
  adsAccountId?: string | null;
  enableEventCapture?: boolean | null;
  accessToken?: string | null;
};

type Store = { storeId?: string; facebookAdsUserDetails?: PixelSettings | null };

type Pixel = { id: string; accessToken: string; audience: PixelAudience };

const http = new HttpClient();

/** The pixel of the store in view; null when its seller has none or switched it off. */
let pixel: Pixel | null = null;

export function initMetaPixel({ storeInfo, ...audience }: PixelAudience & { storeInfo: Store }): void {
  const { metaPixelId, accessToken, enableEventCapture } = storeInfo.facebookAdsUserDetails ?? {};
  const isOn = storeInfo.storeId && enableEventCapture === true && metaPixelId && accessToken;
  pixel = isOn ? { id: metaPixelId, accessToken, audience } : null;
}

async function send({ id, accessToken, audience }: Pixel, eventName: string, customData: object) {
  await http.post({
    endpoint: `${GRAPH_API_URL}/${encodeURIComponent(id)}/events`,
    body: { data: [pixelEvent(eventName, customData, audience, Date.now())], access_token: accessToken },
  });
}

/** Reports the shopper's action to the seller's pixel. Nobody waits for it; failures are only logged. */
export function fireMetaPixelEvents(eventName: string, customData: object = {}): void {
  if (pixel) send(pixel, eventName, customData).catch(Logger.recordError);
}
