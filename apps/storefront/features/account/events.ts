/** What the account tells analytics: an event's category, and after it the fields that its context may hold. */
export const ACCOUNT_EVENTS = {
  LOGIN: 'login-continue-btn',
  SIGNUP: 'signup-continue-btn',
  VERIFY_OTP: 'verifyotp-btn',
  CHANGE_NAME: 'profile-change-name',
  FAQS: 'faqs-btn',
  TERMS: 'terms-and-conditions-btn',
  TERMS_PAGE: 'account-terms-and-conditions',
  HELP_CONTACT: (topic: string) => `account-help-and-support-${topic}`,
} as const;

/** A guest's way into the login at the checkout. */
export const CTA_ARD_EVENT = ['login-with-brenzo', 'cartId', 'cartType'] as const;

/** Where the login sheet was opened from; each of its events tells it. */
const OPENER = ['entryPoint', 'storeId', 'cartId'] as const;

/** Events of the login sheet and of the cart's own flow. */
export const ANALYTIC_CONSTANTS = {
  ENTER_PHONE_NO_HALF_CARD: ['enter-phone-number-half-card', ...OPENER, 'whatsappNotifEnabled'],
  ENTER_PHONE_NO_CHECK: ['enter-phone-number-check', ...OPENER],
  ENTER_OTP_HALF_CARD: ['enter-otp-half-card', ...OPENER],
  EDIT_PHONE_NO_CHECK: ['edit-phone-number-check', ...OPENER],
  CREATE_ACCOUNT_HALF_CARD: ['create-account-half-card', ...OPENER, 'openBrenzoAccount'],
  RESEND_OTP: ['resend-otp', ...OPENER],
  VERIFY_DETAILS_HALF_CARD: ['verify-details-half-card', ...OPENER, 'edited'],
  LOADER_HALF_CARD: ['loader-half-card', ...OPENER],
  GUEST_ADDRESS_HALF_CARD: ['guest-address-half-card', ...OPENER],
} as const;
