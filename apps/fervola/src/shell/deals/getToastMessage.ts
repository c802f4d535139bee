type Choice = 'date' | 'slotgroup' | 'slot';

const NO_SEATS_IN_SLOT =
  'All seats for the selected slot are booked. Please select another slot or change number of guests.';

/** Why a date or slot can't be chosen for this number of guests; empty when it can. */
export function getToastMessage(available: number | null | undefined, requested: number, choice: Choice) {
  switch (choice) {
    case 'date':
      if (!available) return 'No seats available for the selected day. Please select another day.';
      return available < requested
        ? `This date only has ${available} seats available. Please select another date or change number of seats to book`
        : '';
    case 'slotgroup':
      return available
        ? `This slot only has ${available} seats available. Please select another time or change number of seats to book`
        : NO_SEATS_IN_SLOT;
    case 'slot':
      return NO_SEATS_IN_SLOT;
    default:
      return '';
  }
}
