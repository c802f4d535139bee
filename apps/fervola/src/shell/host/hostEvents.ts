import { DeviceEventEmitter, type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { isIOS } from '../platformFlags';
import { fromHost, type Known } from './fromHost';
import { MervanNativeModule } from './hostBridge';
import type { HostEvents } from './MervanYelvoNativeModule';

type Emitter = { addListener(name: string, listener: (payload: never) => void): EmitterSubscription };

const emitter =
  // On iOS an emitter over a missing module throws.
  (
    isIOS && !MervanNativeModule
      ? DeviceEventEmitter
      : new NativeEventEmitter(MervanNativeModule as ConstructorParameters<typeof NativeEventEmitter>[0])
  ) as Emitter;

/** The events that the host app emits. */
export const hostEvents = {
  addListener: <Name extends keyof HostEvents>(
    name: Name,
    listener: (payload: Known<HostEvents[Name]>) => void,
  ) => emitter.addListener(name, (payload: HostEvents[Name]) => listener(fromHost(payload))),
};
