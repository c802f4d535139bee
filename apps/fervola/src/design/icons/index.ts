/**
 * The app's drawings and pictures. The server names some of them, so a name here never changes;
 * `iconNamed` looks such a name up.
 */

export * from './hearts';
export { images as default } from './images';
export {
  ADIcon,
  Benefits,
  BrenzoYelvoIcon,
  RdpYelvoExclusive,
  TolqLogoIcon,
  TolqOfferIcon,
  YelvoGradientLogo,
} from './logos';
export * from './marks';
export { TiltedSearchIcon as pin } from './marks';
export * from './offerBadges';
export * from './places';
export { Ribbon } from './Ribbon';
export * from './ratings';
export { SvgIcon } from './SvgIcon';
export * from './scenes';
export * from './selectionMarks';
export * from './tickets';
