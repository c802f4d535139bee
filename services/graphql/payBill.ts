import { bookingCards } from './bookings/cards.ts';
import type { Asker } from './diners.ts';
import { banner } from './media.ts';
import { restaurantsNear } from './restaurants.ts';
import { tileOf } from './tiles.ts';
import { heading, link, ofWidth, widget } from './widgets.ts';

export function payBillLanding(_: object, asker: Asker) {
  const booked = bookingCards(asker);
  return {
    data: [
      widget('GridWidget_ImageInfoLayoutCard', {
        showMore: false,
        layout: { rows: 1, columns: 1 },
        header: { title: 'Where are you dining?' },
        data: [{ id: 'pay', imageId: banner('pay-bill'), action: { link: null, text: null } }],
        style: ofWidth(1, 0.6),
      }),
      widget('SearchBar', {
        placeholder: 'Search for the restaurant',
        cta: { link: link('search/PAYMENT').link, type: 'deeplink' },
        hasCustomStyle: true,
      }),
      ...(booked.length
        ? [widget('DealsInfo', { header: heading('Your bookings'), bookedDealList: booked })]
        : []),
      widget('GridWidget_NearByMervanYelvoRestaurants', {
        header: heading('Restaurants around you'),
        restaurants: restaurantsNear(asker.place)
          .slice(0, 10)
          .map(restaurant => ({
            ...tileOf(restaurant, asker),
            cta: link(`pay/${restaurant.id}`, 'Pay Bill'),
          })),
      }),
    ],
  };
}
