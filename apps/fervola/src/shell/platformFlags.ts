import { platformOS } from '@platform/platformOS';

export const isAndroid = platformOS === 'android';
export const isIOS = platformOS === 'ios';
