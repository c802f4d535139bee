import { act } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

/** The phone's back key: the newest listener is asked first. */
export const pressBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
