export const SEARCH_LOCATION_CONSTS = {
  LOCATE_ME_TEXT: 'Use my current location via GPS',
  PICKUP_ADDRESS_QUESTION_TITLE: 'Add your pickup address',
  INPUT_PLACEHOLDER: 'Search for your pickup location',
  DEBOUNCE_TIME: 300,
  ANDROID_LOCATION_PERMISSION_MESSAGE: "Allowing this helps Kivo auto-locate your store's pickup adress",
  PERMISSION_GRANTED: 'granted',
};

export const PLATFORM = { ANDROID: 'android', IOS: 'ios' } as const;

export const EMPTY_RESULT_TEXT = 'We could not find what you are looking for. Please try another search';

export const MAP_VIEW_CONSTS = {
  HEADER_TITLE: 'Add your pickup address',
  CTA_TEXT: 'Select & Proceed',
  NAVIGATION_LABEL: 'Change',
};

export const ADDRESS_FORM_CONSTS = {
  HEADER_TITLE: 'Enter address details',
  ADDRESS_INPUT_LABEL: 'Complete address',
  LANDMARK_INPUT_LABEL: 'Landmark (Optional)',
  INSTRUCTIONS_INPUT: { LABEL: 'How to reach instructions (Optional)', MAX_LENGTH: 200 },
  ADDRESS_NAME_INPUT_PLACEHOLDER: 'Eg: Home, Store',
  SAVE_ADDRESS_AS_TITLE: 'Save address as',
  SAVE_ADDRESS_INPUT: { LABEL: 'Name your address', MAX_LENGTH: 30 },
  BUTTON: { ACTIVE_LABEL: 'Save Address', UPDATE_LABEL: 'Update Address' },
  PINCODE_LABEL: 'Pincode',
  ERROR_HINT: 'mandatory field',
  NAVIGATION_LABEL: 'Edit',
  PINCODE_INVALID_MSG: '* pincode should be six digits',
  API_FAILURE: 'Failed to store the address',
  CITY_INPUT_LABEL: 'City',
  STATE_INPUT_LABEL: 'State',
};
