import type { HostEvents, MervanYelvoNativeModule } from '@fervola/shell/host/MervanYelvoNativeModule';
import { DeviceEventEmitter, NativeModules } from 'react-native';

type Host = Record<keyof MervanYelvoNativeModule, jest.Mock>;

/**
 * A host that notes every call. The app looks for it once, so a test begins with the bare
 * `import '@fervola/testing/host'`: imports of names are evaluated at their first use.
 */
export const host = new Proxy({} as Host, {
  get(calls, name: keyof Host) {
    calls[name] ??= jest.fn();
    return calls[name];
  },
});
NativeModules.MervanYelvoModule = host;

export function emitHostEvent<Name extends keyof HostEvents>(name: Name, payload: HostEvents[Name]) {
  DeviceEventEmitter.emit(name, payload);
}
