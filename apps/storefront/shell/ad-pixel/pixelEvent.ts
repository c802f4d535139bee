import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex } from '@noble/hashes/utils';

type PixelShopper = { id?: string; email?: string; mobile?: string };
type PixelDevice = { appVersion?: string; versionCode?: string; osVersion?: string };

/** Who shops with what, as far as the pixel service is told. */
export type PixelAudience = {
  platform: string;
  userInfo?: PixelShopper | null;
  deviceInfo?: PixelDevice | null;
  userAgent?: string;
};

/** The form in which the pixel service takes personal data: one hash per normalised value. */
function hashed(value: string | undefined): string[] | undefined {
  return value ? [bytesToHex(sha256(value))] : undefined;
}

/** Device facts stand in sixteen fixed places; those that we don't know stay empty. */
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
