import { DeviceEventEmitter, type EmitterSubscription, NativeEventEmitter } from 'react-native';
import { isIOS } from '../platformFlags';
import { MervanNativeModule } from './hostBridge';
import type { HostEvents } from './MervanYelvoNativeModule';

type HostEventEmitter = {
  addListener<Name extends keyof HostEvents>(
    name: Name,
    listener: (payload: HostEvents[Name]) => void,
  ): EmitterSubscription;
};

/** The events that the host app emits. */
export const hostEvents =
  // On iOS an emitter over a missing module throws.
  (
    isIOS && !MervanNativeModule
      ? DeviceEventEmitter
      : new NativeEventEmitter(MervanNativeModule as ConstructorParameters<typeof NativeEventEmitter>[0])
  ) as HostEventEmitter;
