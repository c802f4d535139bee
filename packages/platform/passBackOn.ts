import { DeviceEventEmitter } from 'react-native';

/** A modal takes each press of the back key for itself; this hands it to the screen beneath. */
export const passBackOn = () => {
  DeviceEventEmitter.emit('hardwareBackPress', { timeStamp: performance.now() });
};
