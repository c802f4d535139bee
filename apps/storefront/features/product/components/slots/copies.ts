export const LABELS = {
  HEADER: 'Pick your preferred slot',
  PICK_YOUR_PREFERRED_DATE: 'Select your preferred date',
  SELECT_YOUR_PREFERRED_TIME: 'Select your preferred time',
  PROCEED: 'Proceed',
  AVAILABILITY_MESSAGE_PREFIX: 'Working hours of',
  DATE_PLACEHOLDER: 'DD/MM/YYYY',
  TIME_PLACEHOLDER: 'hh:mm',
  ALL_SLOTS_BOOKED: 'All slots are booked',
};

export const TEST_IDS = {
  DATE_INPUT: 'appointment-date',
  TIME_INPUT: 'appointment-time',
  DATE_TIME_PICKER: 'datetimepicker',
};
