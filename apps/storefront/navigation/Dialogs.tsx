import { AuthProvider } from '@storefront/features/account/AuthProvider';
import { ClearCartProvider } from '@storefront/features/cart/ClearCartProvider';
import { AppListener } from '@storefront/features/chat/AppListener';
import { ChatBlockedErrorSnackbarProvider } from '@storefront/features/chat/ChatBlockedErrorSnackbarProvider';
import { ChatBlockProvider } from '@storefront/features/chat/ChatBlockProvider';
import { ProductEnquiryProvider } from '@storefront/features/chat/ProductEnquiryProvider';
import { StoryEnquiryProvider } from '@storefront/features/chat/StoryEnquiryProvider';
import { WaitingMessages } from '@storefront/features/chat/WaitingMessages';
import { RatingAndReviewProvider } from '@storefront/features/returns-reviews/RatingAndReviewProvider';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';

/** The app-wide dialogs, each bound to its own context: mounted once, inside a container, so that they can navigate. */
const AppDialogs = () => (
  <>
    <WaitingMessages />
    <ProductEnquiryProvider />
    <ChatBlockProvider />
    <ClearCartProvider />
    <ChatBlockedErrorSnackbarProvider />
    <StoryEnquiryProvider />
  </>
);

export const RootDialogs = () => (
  <>
    <AuthProvider />
    <AppListener />
    <AppDialogs />
  </>
);

/** Each open store has a login of its own. On the web page of a single store nothing stands above it. */
export function StoreDialogs() {
  const isDesktopWeb = useIsDesktopWeb();
  return (
    <>
      {isDesktopWeb && <RatingAndReviewProvider />}
      <AuthProvider />
      {isPlatform('web') && <AppDialogs />}
    </>
  );
}
