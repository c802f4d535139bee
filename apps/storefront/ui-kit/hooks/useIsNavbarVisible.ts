/** Whether the web site's own bar stands above the screens, which then leave out their header. */
export { useIsDesktopWeb as useIsNavbarVisible } from './useIsDesktop';
