/** Whether the website's own bar shows above the screens, which then hide their headers. */
export { useIsDesktopWeb as useIsNavbarVisible } from './useIsDesktop';
