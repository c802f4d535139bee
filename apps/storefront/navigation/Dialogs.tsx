import { loginDialog } from '@storefront/features/account/data/loginDialog';
import { LoginDialog } from '@storefront/features/account/LoginDialog';
import { ClearCartDialog } from '@storefront/features/cart/ClearCartDialog';
import { clearCartDialog } from '@storefront/features/cart/data/clearCartDialog';
import { AppListener } from '@storefront/features/chat/AppListener';
import { ChatBlockDialog } from '@storefront/features/chat/ChatBlockDialog';
import { ChatBlockedSnackbar } from '@storefront/features/chat/ChatBlockedSnackbar';
import { chatBlockDialog } from '@storefront/features/chat/data/chatBlockDialog';
import { chatBlockedNotice } from '@storefront/features/chat/data/chatBlockedNotice';
import { productEnquiryDialog } from '@storefront/features/chat/data/productEnquiryDialog';
import { storyEnquiryDialog } from '@storefront/features/chat/data/storyEnquiryDialog';
import { ProductEnquiryDialog } from '@storefront/features/chat/ProductEnquiryDialog';
import { StoryEnquiryDialog } from '@storefront/features/chat/StoryEnquiryDialog';
import { WaitingMessages } from '@storefront/features/chat/WaitingMessages';
import { ratingAndReviewDialog } from '@storefront/features/returns-reviews/data/ratingAndReviewDialog';
import { RatingAndReviewDialog } from '@storefront/features/returns-reviews/RatingAndReviewDialog';
import { isPlatform } from '@storefront/ui-kit/hooks/isPlatform';
import { DialogOutlet } from '@storefront/ui-kit/overlays/createDialog';

/** Dialogs that any screen can open, each mounted once, inside a container so that they can navigate. */
const AppDialogs = () => (
  <>
    <WaitingMessages />
    <DialogOutlet of={loginDialog} Dialog={LoginDialog} />
    <DialogOutlet of={productEnquiryDialog} Dialog={ProductEnquiryDialog} />
    <DialogOutlet of={chatBlockDialog} Dialog={ChatBlockDialog} />
    <DialogOutlet of={clearCartDialog} Dialog={ClearCartDialog} />
    <DialogOutlet of={chatBlockedNotice} Dialog={ChatBlockedSnackbar} />
    <DialogOutlet of={storyEnquiryDialog} Dialog={StoryEnquiryDialog} />
    <DialogOutlet of={ratingAndReviewDialog} Dialog={RatingAndReviewDialog} />
  </>
);

export const RootDialogs = () => (
  <>
    <AppListener />
    <AppDialogs />
  </>
);

/** Needed where a single store is the whole web page, and no root stack mounts the dialogs. */
export const StoreDialogs = () => isPlatform('web') && <AppDialogs />;
