import { type PlatformOS, platformOS } from '@platform/platformOS';

export const isPlatform = (os: PlatformOS) => platformOS === os;
