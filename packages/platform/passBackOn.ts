import { DeviceEventEmitter } from 'react-native';

/** Passes a press of the back key from a modal, which takes all of them, to the screen below. */
export const passBackOn = () => {
  DeviceEventEmitter.emit('hardwareBackPress', { timeStamp: performance.now() });
};
