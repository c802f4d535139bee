import { AuthProvider } from '@storefront/features/account/AuthProvider';
import { ClearCartProvider } from '@storefront/features/cart/ClearCartProvider';

/**
 * The app-wide dialogs, each bound to its own context: mounted once, inside the root container, so that they can
 * navigate. In this order: login, chat banner, product enquiry, chat block, clear cart, chat-blocked snackbar, story
 * enquiry.
 */
export const RootDialogs = () => (
  <>
    <AuthProvider />
    <ClearCartProvider />
  </>
);

/** The dialogs that each open store has for itself: the login. */
export const StoreDialogs = () => <AuthProvider />;
