import { refuseBooking, refuseFewerGuests, refuseMoreGuests, refuseOffer } from './guestLimits';

it.each([
  { name: 'below all limits', guests: 2, max: 6, seats: 4, says: undefined },
  { name: 'at the deal’s limit', guests: 6, max: 6, seats: 14, says: 'Maximum 6 seats can be added' },
  { name: 'at a limit of one', guests: 1, max: 1, seats: 14, says: 'Maximum 1 seat can be added' },
  { name: 'at both, where the deal’s wins', guests: 4, max: 4, seats: 4, says: 'Maximum 4 seats' },
  { name: 'at the seats of the date', guests: 3, max: 6, seats: 3, says: 'This date only has 3 seats' },
  { name: 'without any limit', guests: 40, max: null, seats: undefined, says: undefined },
])('lets a guest be added, or says why not: $name', ({ guests, max, seats, says }) => {
  const refusal = refuseMoreGuests(guests, { max }, seats);
  if (says) expect(refusal).toContain(says);
  else expect(refusal).toBeUndefined();
});

it('lets a guest go below the least only from above or below it', () => {
  expect(refuseFewerGuests(2, { min: 2 })).toContain('Minimum 2 seats is required');
  expect(refuseFewerGuests(1, { min: 2 })).toBeUndefined();
});

const offer = { availableInventoryCount: 5, minMaxCover: { min: 2, max: 6 } };

it.each([
  { name: 'fits', guests: 5, offer, says: undefined },
  { name: 'is booked out', guests: 9, offer: { ...offer, availableInventoryCount: 0 }, says: 'All seats' },
  { name: 'is for fewer', guests: 7, offer, says: 'Maximum 6 guests can be added' },
  { name: 'is for more', guests: 1, offer, says: 'Minimum 2 guests required' },
  { name: 'has too few seats left', guests: 6, offer, says: 'Only 5 seats available' },
  { name: 'has no limits', guests: 5, offer: { availableInventoryCount: 5 }, says: undefined },
])('offers what $name', ({ guests, offer: given, says }) => {
  const refusal = refuseOffer(guests, given);
  if (says) expect(refusal).toContain(says);
  else expect(refusal).toBeUndefined();
});

it.each([
  { name: 'within both', guests: 4, deal: { min: 2, max: 6 }, own: { min: 1, max: 8 }, says: undefined },
  { name: 'above the deal’s', guests: 7, deal: { min: 2, max: 6 }, own: null, says: 'Maximum 6 seats' },
  // The message names the limit that refuses, not the deal's, which would let the diner pass.
  { name: 'below the offer’s', guests: 3, deal: { min: 1 }, own: { min: 4 }, says: 'min 4 guests' },
  { name: 'above the offer’s', guests: 5, deal: { max: 8 }, own: { max: 4 }, says: 'Maximum 4 seats' },
  { name: 'a limit of 0, which is none', guests: 3, deal: {}, own: { min: 0, max: 0 }, says: undefined },
])('proceeds to the cart with guests $name', ({ guests, deal, own, says }) => {
  const refusal = refuseBooking(guests, deal, own);
  if (says) expect(refusal).toContain(says);
  else expect(refusal).toBeUndefined();
});
