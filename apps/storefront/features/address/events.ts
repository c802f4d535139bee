/** What choosing and adding an address tells analytics. */
export const ANALYTICS_COPIES = {
  CHOOSE_ADDRESS_CARD: 'choose-address-card',
  ADD_ADDRESS_BTN: 'add-address-btn',
  LOCATE_ME: 'locate-me-btn',
  GPS: 'gps-btn',
  SELECT_AND_PROCEED: 'select-and-proceed-btn',
  SAVE_ADDRESS: 'save-address-btn',
} as const;
