import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex } from '@noble/hashes/utils';

type PixelShopper = { id?: string; email?: string; mobile?: string };
type PixelDevice = { appVersion?: string; versionCode?: string; osVersion?: string };

/** The shopper and the device, as the pixel service gets them. */
export type PixelAudience = {
  platform: string;
  userInfo?: PixelShopper | null;
  deviceInfo?: PixelDevice | null;
  userAgent?: string;
};

/** Personal data in the pixel service's format: a hash of the normalised value. */
function hashed(value: string | undefined): string[] | undefined {
  return value ? [bytesToHex(sha256(value))] : undefined;
}

/** The device's details at sixteen fixed positions; unknown ones are empty. */
function deviceFacts(platform: string, device: PixelDevice = {}): string[] {
  const facts = new Array<string>(16).fill('');
  facts[0] = platform === 'ios' ? 'i2' : 'a2';
  facts[2] = device.appVersion ?? '';
  facts[3] = device.versionCode ?? '';
  facts[4] = device.osVersion ?? '';
  return facts;
}

export function pixelEvent(name: string, customData: object, audience: PixelAudience, now: number) {
  const { platform, userInfo, deviceInfo, userAgent } = audience;
  const isWeb = platform === 'web';
  return {
    event_name: name,
    event_time: Math.floor(now / 1000),
    action_source: isWeb ? 'website' : 'app',
    user_data: {
      external_id: hashed(userInfo?.id),
      em: hashed(userInfo?.email?.trim().toLowerCase()),
      ph: hashed(userInfo?.mobile?.replace(/\D/g, '')),
      client_user_agent: userAgent || undefined,
    },
    custom_data: customData,
    ...(!isWeb && {
      app_data: {
        advertiser_tracking_enabled: 0,
        application_tracking_enabled: 1,
        extinfo: deviceFacts(platform, deviceInfo ?? undefined),
      },
    }),
  };
}
