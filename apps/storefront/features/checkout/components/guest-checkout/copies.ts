export const DISPLAY_COPIES = {
  PLACE_ORDER: 'Login with',
  PLACE_ORDER_SUBTEXT: 'to',
  BULLETS: [
    { icon: 'Package', text: 'Track your orders easily' },
    { icon: 'Chat', text: 'Chat and get support to resolve your queries' },
    { icon: 'Info', text: 'Stay tuned with their updates! (Coming soon)' },
  ],
  SECURE_CHECKOUT_TITLE: 'secure checkout by',
  CONTINUE_AS_GUEST: 'OR CONTINUE AS GUEST',
} as const;
