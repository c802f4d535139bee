export const ZERO_PRICE = 0;
export const RUPEE_SYMBOL = '₹';
export const NAVBAR_HEIGHT = 64;
export const ADDRESS_LAT_LNG_ID = 'latLng';

export const GENERIC_ERROR_MESSAGE = 'Oops! something went wrong';
export const COMMON_COPIES = { CHAT: 'Chat' };

export const ENQUIRE_HALF_CARD_EVENT_CATEGORY = 'enquire-enter-query-half-card-send-btn';
