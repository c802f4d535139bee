export { useIsShown } from '@platform/useIsShown';
