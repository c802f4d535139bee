import type { ChatKit } from '@chat/index';
import { ActivityIndicator } from '@storefront/design/controls/ActivityIndicator';
import { Input } from '@storefront/design/controls/Input';
import { SvgIcon } from '@storefront/design/icons/SvgIcon';
import { Text } from '@storefront/design/text/Text';
import { useTheme } from '@storefront/design/theme/useTheme';
import { getErrorDescription, getErrorTitle } from '@storefront/ui-kit/errors/errorTexts';
import { GenericErrorView } from '@storefront/ui-kit/errors/GenericErrorView';
import { CdnImage } from '@storefront/ui-kit/media/CdnImage';
import { ImageGallery } from '@storefront/ui-kit/media/gallery/ImageGallery';
import { VideoFullScreen } from '@storefront/ui-kit/media/VideoFullScreen';
import { SimpleMenu } from '@storefront/ui-kit/overlays/SimpleMenu';
import { InView } from '@storefront/ui-kit/viewport/InView';
import { IOFlatList } from '@storefront/ui-kit/viewport/IOScrollView';
import { ParsedText } from '@storefront/ui-kit/widgets/ParsedText';

/** What the storefront draws its chat with. */
export const chatKit: ChatKit = {
  ActivityIndicator,
  CdnImage,
  ErrorView: ({ error, onRetry }) => (
    <GenericErrorView title={getErrorTitle(error)} message={getErrorDescription(error)} onRetry={onRetry} />
  ),
  ImageGallery,
  Input,
  InView,
  IOFlatList,
  ParsedText,
  SimpleMenu,
  SvgIcon,
  Text,
  useTheme,
  VideoFullScreen,
};
