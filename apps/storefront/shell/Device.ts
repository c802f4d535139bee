import { randomId } from '@platform/randomId';
import { type HostHeaders, headerText } from './host/hostHeaders';
import { storage } from './storage';

const STORAGE_KEY = '@doriv_deviceInfo';

/** The phone's details for the services. */
export class Device {
  private static instance: Device | undefined;

  static getInstance(): Device {
    Device.instance ??= new Device();
    return Device.instance;
  }

  deviceId = randomId();
  appVersion = '';
  osVersion = '';
  versionCode = '';

  /**
   * The host's values take precedence; those that it leaves out come from storage, so that the device keeps
   * its id.
   */
  async loadFromHeaders(headers: HostHeaders): Promise<this> {
    await this.load();
    this.take(headers);
    return this;
  }

  async load(): Promise<this> {
    this.take((await storage.getJson(STORAGE_KEY)) as HostHeaders | null);
    return this;
  }

  async save(): Promise<void> {
    const { deviceId, appVersion, osVersion, versionCode } = this;
    await storage.setJson(STORAGE_KEY, { deviceId, appVersion, osVersion, versionCode });
  }

  private take(record: HostHeaders | null) {
    this.deviceId = headerText(record, 'deviceId') || this.deviceId;
    this.appVersion = headerText(record, 'appVersion') || this.appVersion;
    this.osVersion = headerText(record, 'osVersion') || this.osVersion;
    this.versionCode = headerText(record, 'versionCode') || this.versionCode;
  }
}
