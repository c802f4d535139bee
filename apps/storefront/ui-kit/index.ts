/** All names of the kit in one place. Screens import the single files, to load only what they draw. */

export { DeactivateContextOnBlur } from '@platform/DeactivateContextOnBlur';
export { LottieView } from '@platform/LottieView';
export { useAnimatedValue } from '@storefront/design/layout/useAnimatedValue';
export { useLayout } from '@storefront/design/layout/useLayout';
export {
  SafeAreaInsetsContext,
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
export { CouponCard } from './coupon/CouponCard';
export { AssertionError } from './errors/AssertionError';
export { assert, assertIsDefined, assertIsString } from './errors/assert';
export { getErrorDescription, getErrorTitle } from './errors/errorTexts';
export { GenericErrorView } from './errors/GenericErrorView';
export { FocusAwareStatusBar } from './focus/FocusAwareStatusBar';
export { getNumber, getNumberInShorthandFormat, isNumber } from './format/numbers';
export { Form, type FormHandle } from './forms/Form';
export { FormContext } from './forms/FormContext';
export { FormField } from './forms/FormField';
export { FormInput } from './forms/FormInput';
export { useFormError } from './forms/useFormError';
export { areObjectsEqual } from './hooks/areObjectsEqual';
export { isPlatform } from './hooks/isPlatform';
export { useAppStateListener } from './hooks/useAppStateListener';
export { useBackListener } from './hooks/useBackListener';
export { useIsDesktop, useIsDesktopWeb, useIsMobileWeb } from './hooks/useIsDesktop';
export { useIsomorphicEffect } from './hooks/useIsomorphicEffect';
export { useIsKeyboardShown, useKeyboardHeight, useKeyboardVisibility } from './hooks/useKeyboard';
export { useMeasure } from './hooks/useMeasure';
export { Accordion, TEST_IDS } from './layout/Accordion';
export { Column } from './layout/Column';
export { DASH_BORDER_LINE_TEST_ID, DashBorderLine } from './layout/DashBorderLine';
export { Row } from './layout/Row';
export { ActionButton } from './loaders/ActionButton';
export { PromiseContent } from './loaders/PromiseContent';
export { suspensePromise, useSuspensePromise } from './loaders/suspensePromise';
export { ThreeDotsLoader } from './loaders/ThreeDotsLoader';
export { getMediaUrl, getVideoUrl } from './media/appMediaUrls';
export { CdnImage } from './media/CdnImage';
export { CdnImageBackground } from './media/CdnImageBackground';
export { CImage } from './media/CImage';
export { CImageBackground } from './media/CImageBackground';
export { CloudinaryContext, CloudinaryContextProvider } from './media/CloudinaryContext';
export { Emoji } from './media/Emoji';
export { ItemImages } from './media/ItemImages';
export { getIKImageUrl, getImageUrl } from './media/imageUrls';
export { CTransformation, ImagekitTransformation } from './media/markers';
export {
  addThumbnailSuffix,
  checkIfVideo,
  checkVideoExtension,
  formatImageId,
  getMediaAssets,
  hasHttpUrlScheme,
  isMediaIdADataOrTempFile,
  isMediaIdAUrl,
  isMediaIdAWebUrl,
  isUri,
  isUrlImage,
  isUrlVideo,
  isWebUri,
  mediaAssetsCount,
  showVideoFallbackImg,
} from './media/mediaIds';
export {
  CLOUDINARY_BASE_URL,
  getCloudinaryImageBaseUrl,
  getCloudinaryImageUrl,
  getCloudinaryVideoBaseUrl,
  getCloudinaryVideoUrl,
  getImageKitImageBaseUrl,
  getImageKitImageUrl,
  getImageKitVideoBaseUrl,
  getImageKitVideoUrl,
  isCloudinaryUrl,
  isImageKitUrl,
  parseCloudinaryUrl,
  parseImageKitUrl,
} from './media/mediaServices';
export {
  getIKImageFormatForPlatform,
  getImageFormatForPlatform,
  getImagePixelRatio,
} from './media/platformPictures';
export { RemoteLottie } from './media/RemoteLottie';
export { StoreMedia } from './media/StoreMedia';
export {
  getCloudinaryTransformation,
  getCloudinaryTransformationsFromChildren,
  getImageKitTransformation,
  getImageKitTransformationsFromChildren,
  IK_QUALITY_FORMAT,
} from './media/transformations';
export { VideoPreview } from './media/VideoPreview';
export { AnimatedView } from './overlays/AnimatedView';
export { BottomSheet } from './overlays/BottomSheet';
export { SimpleMenu } from './overlays/SimpleMenu';
export { InView } from './viewport/InView';
export { IOFlatList, IOScrollView, IOSectionList, IOVirtualizedList } from './viewport/IOScrollView';
export { AnimatedDotIndicators } from './widgets/AnimatedDotIndicators';
export { AsyncComponent } from './widgets/AsyncComponent';
export { Badge } from './widgets/Badge';
export { Breadcrumbs } from './widgets/Breadcrumbs';
export { Card } from './widgets/Card';
export { ConditionalJSX } from './widgets/ConditionalJSX';
export { ConfirmDialog } from './widgets/ConfirmDialog';
export { CustomSwitch, SelectedOption } from './widgets/CustomSwitch';
export { Divider } from './widgets/Divider';
export { DottedUnderlineText } from './widgets/DottedUnderlineText';
export { DrawerBottomSheet } from './widgets/DrawerBottomSheet';
export { OrderItemSummary } from './widgets/OrderItemSummary';
export { OverlayLoader } from './widgets/OverlayLoader';
export { ParsedText } from './widgets/ParsedText';
export { PressableChip } from './widgets/PressableChip';
export { ReadMoreText } from './widgets/ReadMoreText';
export { RupeeText } from './widgets/RupeeText';
export { Shimmer } from './widgets/Shimmer';
export { SliderIndicator } from './widgets/SliderIndicator';
export { TEXT_PATTERNS } from './widgets/textPieces';
export { VerticalTextSlider } from './widgets/VerticalTextSlider';
export { ViewableItemsContext, ViewableItemsContextProvider } from './widgets/ViewableItemsContext';
export { WidgetAnimator } from './widgets/WidgetAnimator';
export { WidgetShaker } from './widgets/WidgetShaker';
