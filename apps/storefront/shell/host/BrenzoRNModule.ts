import { platformOS } from '@platform/platformOS';
import { NativeModules } from 'react-native';
import type { BrenzoNativeModule, HostLogin, InstalledUpiApp } from './BrenzoNativeModule';

const isAndroid = platformOS === 'android';

/** Hosts register the module when they are ready and know more or fewer calls by age, so it is read anew each time. */
const host = (): Partial<BrenzoNativeModule> | undefined => NativeModules.BrenzoRNModule ?? undefined;

/** The host app around the storefront. Without a host, or when it doesn't know a call, the call does nothing. */
export class BrenzoRNModule {
  private static instance?: BrenzoRNModule;

  static getInstance(): BrenzoRNModule {
    BrenzoRNModule.instance ??= new BrenzoRNModule();
    return BrenzoRNModule.instance;
  }

  static isModuleAvailable(): boolean {
    return host() !== undefined;
  }

  /** The screen that the host's performance events belong to. */
  screenNameForPerf = '-';
  private homeIsStale = false;

  isModuleAvailable(): boolean {
    return BrenzoRNModule.isModuleAvailable();
  }

  openLogin(callback: (login?: HostLogin | null) => void): void {
    host()?.openLogin?.(callback);
  }

  exit(): void {
    if (this.homeIsStale) host()?.forceRefreshHomeScreen?.();
    this.homeIsStale = false;
    host()?.exit?.();
  }

  hideSplashScreen(): void {
    host()?.hideSplashScreen?.();
  }

  stopInitialLoadTrace(name: string): void {
    if (isAndroid) host()?.stopInitialLoadTrace?.(name.toLowerCase());
    else host()?.stopInitialLoadTrace?.(name, '-');
  }

  setScreenNameForPerf(name?: string): void {
    this.screenNameForPerf = name || '-';
  }

  startPerfMonitor(name: string): void {
    if (isAndroid) host()?.startPerfMonitor?.(name);
    else host()?.startPerfMonitor?.(name, '-');
  }

  stopPerfMonitor(name: string): void {
    if (isAndroid) host()?.stopPerfMonitor?.(name);
    else host()?.stopPerfMonitor?.(name, '-');
  }

  /** The host's home shows something that the shopper has changed here. */
  forceRefreshHomeScreen(): void {
    this.homeIsStale = true;
    if (isAndroid) host()?.forceRefreshHomeScreen?.();
  }

  /** The host files every event of the storefront under one type, whatever the caller names. */
  logNRCustomEvent(_type: string, name: string, category: string, payload: string): void {
    if (isAndroid) host()?.logNRCustomEvent?.('doriv_generic_event', name, category, payload);
  }

  async getAllUpiIntentAppsInstalledOnDevice(): Promise<InstalledUpiApp[]> {
    const apps = isAndroid && host()?.getAllUpiIntentAppsInstalledOnDevice?.();
    if (!apps) throw new Error('Not able to get UPI apps from native');
    return apps;
  }

  async launchIntent(url: string, packageName: string): Promise<unknown> {
    const module = host();
    if (!isAndroid || !module?.launchIntent) throw new Error('Not able to open native intent module');
    return module.launchIntent(url, packageName);
  }
}
