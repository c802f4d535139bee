/**
 * The app's drawings and pictures. The server names some of them (see `iconNamed`), so a name here never
 * changes. Each is exported by name, so that a screen only creates those that it draws.
 */

export {
  HeartIconFilledSelected,
  HeartIconFilledSelectedRDP,
  HeartIconUnfilledUnselected,
  HeartIconUnfilledUnselectedRDP,
} from './hearts';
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
export {
  AddCircleOutlined,
  ArrowIcon,
  ArrowRightIcon,
  BackgroundTick,
  Charger,
  ChervonRight,
  CloseIcon,
  FallbackArrowIcon,
  GreenTick,
  HelpFilledIcon,
  NonVeg,
  RoundCheckIcon,
  RoundedSearch,
  RoundUncheckIcon,
  SearchIcon,
  ShareIcon,
  TickIcon,
  TiltedSearchIcon,
  TiltedSearchIcon as pin,
  TimeIcon,
  TimingIcon,
  VegIcon,
  WarningFilled,
  ZoomIcon,
} from './marks';
export {
  AdditionalOfferIcon,
  CouponSavingsIcon,
  InvalidCouponIcon,
  OfferIcon,
  OfferIconGreen,
  OfferIconWhite,
  OfferSvgIcon,
  StarBgIcon,
} from './offerBadges';
export {
  LocationArrow,
  LocationFamilyFriends,
  LocationHome,
  LocationWork,
  MapMarkerIcon,
  Profile,
  UnionIcon,
} from './places';
export { Ribbon } from './Ribbon';
export { RatingStar, RatingStar10, RatingStar12, RatingStar20, Star10, StarIcon } from './ratings';
export { SvgIcon } from './SvgIcon';
export { ErrorIcon, LiteModePayBillIcon } from './scenes';
export { CheckedIcon, RadioSelectedIcon, RadioUnselectedIcon, UncheckedIcon } from './selectionMarks';
export { ConfettiOverlay, CornerIcon, DashedLineIcon, LeftCutIcon, RightCutIcon } from './tickets';
