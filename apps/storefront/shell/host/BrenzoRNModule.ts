import { platformOS } from '@platform/platformOS';
import { NativeModules } from 'react-native';
import type { BrenzoNativeModule, HostLogin, InstalledUpiApp } from './BrenzoNativeModule';

const isAndroid = platformOS === 'android';

/** Read on each call, as hosts register the module late, and older ones lack some of its methods. */
const host = (): Partial<BrenzoNativeModule> | undefined => NativeModules.BrenzoRNModule ?? undefined;

/** The host app. Without a host, or when it lacks a method, the call does nothing. */
export class BrenzoRNModule {
  private static instance?: BrenzoRNModule;

  static getInstance(): BrenzoRNModule {
    BrenzoRNModule.instance ??= new BrenzoRNModule();
    return BrenzoRNModule.instance;
  }

  static isModuleAvailable(): boolean {
    return host() !== undefined;
  }

  /** The screen that the host's performance events name. */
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

  /** Reloads the host's home after the shopper has changed something that it shows. */
  forceRefreshHomeScreen(): void {
    this.homeIsStale = true;
    if (isAndroid) host()?.forceRefreshHomeScreen?.();
  }

  /** The host uses one type for all events of the storefront, so the caller's type is ignored. */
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
