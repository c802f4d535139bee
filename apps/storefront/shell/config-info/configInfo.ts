import { dataOf } from '../api/dataOf';
import { ConfigInfoEndpoint } from '../api/endpoints';
import { getApiClient } from '../api/getApiClient';
import { Logger } from '../Logger';
import { endsWithSession } from '../shopperSession';
import { parseJson, storage } from '../storage';

/** The server's feature switches for this shopper. */
export type ConfigInfo = {
  isNewServicesEnabled?: boolean;
  dorivUnlocked?: { enabled?: boolean; storeName?: string };
  saveLaterXpWaitTimeInSecs?: number;
};

const STORAGE_KEY = '@configInfo';

let cached: ConfigInfo | null = null;
/** Increased with each change that makes the answers to earlier requests outdated. */
let turn = 0;

/** Accepts the record or its JSON text; null for anything else. */
export function readConfigInfo(value: unknown): ConfigInfo | null {
  const record = typeof value === 'string' ? parseJson(value) : value;
  return typeof record === 'object' && record !== null && !Array.isArray(record) ? record : null;
}

export const getCachedConfigInfo = () => cached;

export async function loadStoredConfigInfo(): Promise<void> {
  const asked = turn;
  const stored = readConfigInfo(await storage.getJson(STORAGE_KEY));
  if (asked === turn) cached = stored;
}

async function fetchConfigInfo(setConfigInfo: (config: ConfigInfo) => void) {
  const asked = ++turn;
  try {
    const response = await getApiClient().get({ endpoint: ConfigInfoEndpoint });
    const config = readConfigInfo(dataOf(response, 'Could not fetch config info'));
    if (!config || asked !== turn) return;
    cached = config;
    setConfigInfo(config);
    await storage.setJson(STORAGE_KEY, config);
  } catch (error) {
    Logger.recordError(error);
  }
}

/** Never fails. Resolves at once if there is a `current` copy to use meanwhile. */
export async function loadConfigInfoFromServer(
  setConfigInfo: (config: ConfigInfo) => void,
  current?: ConfigInfo | null,
): Promise<void> {
  const request = fetchConfigInfo(setConfigInfo);
  if (!current) await request;
}

export function removeConfigInfo(): void {
  turn++;
  cached = null;
  storage.removeItem(STORAGE_KEY).catch(Logger.recordError);
}

endsWithSession(removeConfigInfo);
