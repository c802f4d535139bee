import { AuthProvider } from '@storefront/features/account/AuthProvider';
import { ClearCartProvider } from '@storefront/features/cart/ClearCartProvider';
import { AppListener } from '@storefront/features/chat/AppListener';
import { ChatBlockedErrorSnackbarProvider } from '@storefront/features/chat/ChatBlockedErrorSnackbarProvider';
import { ChatBlockProvider } from '@storefront/features/chat/ChatBlockProvider';
import { ProductEnquiryProvider } from '@storefront/features/chat/ProductEnquiryProvider';
import { StoryEnquiryProvider } from '@storefront/features/chat/StoryEnquiryProvider';
import { WaitingMessages } from '@storefront/features/chat/WaitingMessages';
import { RatingAndReviewProvider } from '@storefront/features/returns-reviews/RatingAndReviewProvider';
import { useIsDesktopWeb } from '@storefront/ui-kit/hooks/useIsDesktop';
import { useIsDrawn } from '@storefront/ui-kit/hooks/useIsDrawn';

/**
 * The app-wide dialogs, each bound to its own context: mounted once, inside the root container, so that they can
 * navigate. The first screen is drawn before them.
 */
export function RootDialogs() {
  const isDrawn = useIsDrawn();
  return (
    isDrawn && (
      <>
        <AuthProvider />
        <AppListener />
        <WaitingMessages />
        <ProductEnquiryProvider />
        <ChatBlockProvider />
        <ClearCartProvider />
        <ChatBlockedErrorSnackbarProvider />
        <StoryEnquiryProvider />
      </>
    )
  );
}

/** The dialogs that each open store has for itself: the login, and on a wide web page the rating of an order. */
export function StoreDialogs() {
  const isDesktopWeb = useIsDesktopWeb();
  return (
    <>
      <AuthProvider />
      {isDesktopWeb && <RatingAndReviewProvider />}
    </>
  );
}
