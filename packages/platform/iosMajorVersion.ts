import { Platform } from 'react-native';

export const iosMajorVersion = () => Number.parseInt(String(Platform.Version), 10);
