import { ScreenSize } from '@storefront/design/layout/ScreenSize';
import { useScreenSize } from '@storefront/design/layout/useScreenSize';
import { isPlatform } from './isPlatform';

export const useIsDesktop = () => useScreenSize() === ScreenSize.Large;
export const useIsDesktopWeb = () => useIsDesktop() && isPlatform('web');
export const useIsMobileWeb = () => !useIsDesktop() && isPlatform('web');
