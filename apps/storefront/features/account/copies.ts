export const HEADER_TITLE_CONSTANTS = { ABANDONED_CART: 'Your Carts' };

export const PROFILE_COPIES = {
  NAME: 'Name',
  EMAIL: 'Email',
  PHONE: 'Phone',
  LOGOUT: 'Logout',
  NAME_FAILED: 'Failed to update the name',
};

export const LOGIN_FIRST_COPIES = {
  TITLE: 'Login or Signup to continue',
  TEXT: 'Your details, your addresses and the stores you love are waiting in your account.',
  LOGIN: 'Login',
};

export const FOLLOWED_STORES_COPIES = {
  EMPTY_TITLE: "It's lonely in here...",
  EMPTY_TEXT: 'Follow Ravirurevs you love, and it will\nshow up here.',
  EXPLORE: 'Explore Doriv',
  UNFOLLOW: 'Unfollow',
  UNFOLLOW_TEXT: 'If you change your mind, you can always follow them later.',
  CANCEL: 'Cancel',
};

export const HELP_COPIES = {
  TITLE: 'Help & support',
  TOPICS: 'What do you need help with?',
  GENERAL: 'General queries',
  FAQS: 'FAQs',
  TERMS: 'Terms & conditions',
};

export const SAVED_ADDRESSES_COPIES = {
  EMPTY_TITLE: 'No saved addresses',
  EMPTY_TEXT: 'Your saved addresses will appear here and you can access it when you place an order.',
};
