import type {
  BrenzoLoginNativeModule,
  HostEvents,
  MervanYelvoNativeModule,
} from '@fervola/shell/host/MervanYelvoNativeModule';
import { DeviceEventEmitter, NativeModules } from 'react-native';

/** A native module that accepts and records every call. */
const recorder = <Module>() =>
  new Proxy({} as Record<keyof Module, jest.Mock>, {
    get(calls, name) {
      calls[name as keyof Module] ??= jest.fn();
      return calls[name as keyof Module];
    },
  });

/**
 * The host's modules. The app looks them up once, when its first module is evaluated, so a test begins with the
 * bare `import '@fervola/testing/host'`: named imports are sorted, and the app's may come first.
 */
export const host = recorder<MervanYelvoNativeModule>();
export const loginHost = recorder<BrenzoLoginNativeModule>();
NativeModules.MervanYelvoModule = host;
NativeModules.BrenzoRNModule = loginHost;

export function emitHostEvent<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]) {
  DeviceEventEmitter.emit(name, payload);
}
