/** The component package: the chat's cards, and the widgets and formats for stores. */
export * from 'react-native-safe-area-context';
export { getTextualDescription } from '../format/getTextualDescription';
export {
  calculateMediaTypeAssets,
  DOC_MIME_TYPES,
  getMediaAssetName,
  MEDIA_TYPE,
} from '../format/mediaAssets';
export {
  formatNumberWithIndianSystem,
  getNumber,
  getNumberInShorthandFormat,
  isNumber,
  isValidMobileNumber,
  isValidPincode,
  VALID_MOBILE_NUMBER_LENGTH,
  VALID_PINCODE_LENGTH,
} from '../format/numbers';
export { useIsNavbarVisible } from '../hooks/useIsNavbarVisible';
export { AsyncComponent } from '../widgets/AsyncComponent';
export { FREE_TAG_TEST_ID, FreeTag } from '../widgets/FreeTag';
export { PaymentDowntimeNudge } from '../widgets/PaymentDowntimeNudge';
export { PerfMetricsWidget } from '../widgets/PerfMetricsWidget';
export { SocialMetricsWidget } from '../widgets/SocialMetricsWidget';
export { StarRating } from '../widgets/StarRating';
export { StarSellerBadge } from '../widgets/StarSellerBadge';
export { useStarSeller } from '../widgets/useStarSeller';
export { AddedToCartMsg } from './AddedToCartMsg';
export { ConsumerReturnOrderMessage } from './ConsumerReturnOrderMessage';
export { CouponWithTextMessage } from './CouponWithTextMessage';
export { InitiatedReviewMessage } from './InitiatedReviewMessage';
export { ReturnOrderMessage } from './ReturnOrderMessage';
export { SubmittedReviewMessage } from './SubmittedReviewMessage';
export { ViewStoryMessage, ViewStoryMessageComponent } from './ViewStoryMessage';
