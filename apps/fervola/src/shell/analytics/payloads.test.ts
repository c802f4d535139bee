import '@fervola/testing/host';

import type { RdpBaseQuery } from '@fervola/graphql/generated/rdpBase';
import { host, loginHost } from '@fervola/testing/host';
import { AppGlobals } from '../AppGlobals';
import { appendValuesToAdContext } from './adContext';
import { extractTOLQDealData, fireCleverTapAndAppsFlyerEvents } from './bookedDealEvents';
import { setNetworkStrengthEvents } from './connectionQuality';
import { convertJsonToString } from './convertJsonToString';
import { EVENTS } from './events';
import { extractRDPEventData } from './extractRDPEventData';
import { getPosition } from './getPosition';

beforeEach(() => {
  jest.resetAllMocks();
  AppGlobals.isFervolaLiteMode = false;
});

it('counts positions from 1', () => {
  expect([0, 4, -1, undefined, null].map(getPosition)).toEqual([1, 5, 9999, 9999, 9999]);
});

it('writes contexts as texts', () => {
  expect(appendValuesToAdContext([{ keyName: 'ohp', value: 1 }, { keyName: 'url' }])).toBe('~~ohp=1~~url=');

  jest.spyOn(console, 'log').mockImplementation();
  const cyclic: Record<string, unknown> = {};
  cyclic.self = cyclic;
  expect(convertJsonToString(cyclic)).toBe('invalid');
});

describe('restaurant page', () => {
  const offer = (title?: string) => ({ header: { title } });
  const page = {
    rdpBase: {
      rdpCommon: {
        restInfo: {
          cuisines: ['Thai', 'Naga'],
          infoList: [null, { title: '₹900', subtitle: 'for two' }],
        },
        offersInfo: {
          data: {
            offers: {
              extraBenefit: offer('A'),
              vendorOffer: offer('A'),
              customerOffers: [offer('B'), offer('A')],
            },
          },
        },
      },
      data: [
        { __typename: 'TicketListingInfo' },
        {
          __typename: 'GridWidget_SimilarMervanYelvoRestaurants',
          restaurants: [{ info: { id: '7' } }, { info: { id: '8' } }, { info: { id: '7' } }],
        },
      ],
    },
  } as unknown as RdpBaseQuery;
  const none = { cuisineType: undefined, costForTwo: '', offerType: '', tolqOptIn: 'false' };
  const all = { cuisineType: 'Thai,Naga', costForTwo: '₹900', offerType: 'A,B', tolqOptIn: 'true' };

  it.each([
    { name: 'an unanswered query', data: undefined, event: 'x', payload: none },
    { name: 'a full page', data: page, event: 'x', payload: all },
    {
      name: 'similar restaurants',
      data: page,
      event: 'Mervan_similar_restaurants',
      payload: { ...all, similarRestaurant: '7,8' },
    },
    {
      name: 'no similar restaurants',
      data: undefined,
      event: 'Mervan_similar_restaurants',
      payload: { ...none, similarRestaurant: '' },
    },
  ])('describes $name', ({ data, event, payload }) => {
    expect(extractRDPEventData(data, event, { rxID: '1' })).toEqual({ ...payload, rxID: '1' });
  });
});

describe('booked deal', () => {
  const booking = {
    dateTimeInfo: { date: '12 Aug', timeString: '7:30 PM' },
    restaurantInfo: { name: 'Olive', locality: 'Bandra' },
    bookingDetailDeeplink: 'dovezuzavozo://deal-detail/9',
    guestCount: '4',
  };
  const widgets = (more?: object) =>
    [
      null,
      { __typename: 'DealBillDetails', data: { amount: '500', guestCount: 2 } },
      { __typename: 'DealsInfo', data: { bookedDealList: [{ ...booking, ...more }] } },
      { __typename: 'ActionItem', data: { cta: { link: 'dovezuzavozo://details/123' } } },
    ] as Parameters<typeof extractTOLQDealData>[0];
  const location = { city: 'Mumbai', areaName: 'Khar' };
  const common = {
    customerPaidAmount: '500',
    dealTitle: '',
    coverCount: '4',
    rxID: '123',
    rxName: 'Olive',
    rxLocality: 'Bandra',
    city: 'Mumbai',
  };

  it('reports a purchase to both services', () => {
    const deal = extractTOLQDealData(widgets());
    fireCleverTapAndAppsFlyerEvents('DealSuccessAnimation', 'TOLQ', deal, '9', location);
    expect(host.logClevertapEvent.mock.calls).toEqual([
      [
        'Fervola_TOLQ_Deal_Purchase',
        { ...common, dealPurchaseOrderId: '9', dealBookingSlot: '12 Aug 7:30 PM', tolqDeal: 'true' },
      ],
    ]);
    expect(loginHost.logAppsflyerEvent).toHaveBeenCalledWith(
      'af_tolq_deal_purchase',
      expect.objectContaining({ af_revenue: '500', af_restaurant_id: '123', af_cx_locality: 'Khar' }),
    );
  });

  it("reports a reservation under the server's event name", () => {
    const deal = extractTOLQDealData(widgets({ bookingStatusEventName: 'table_confirmed' }));
    fireCleverTapAndAppsFlyerEvents('DealCart', 'RESERVATION', deal, '9', location);
    expect(host.logClevertapEvent.mock.calls).toEqual([
      [
        'table_confirmed',
        {
          ...common,
          bookingId: '9',
          bookingSlot: '12 Aug 7:30 PM',
          cxReadableDate: '12 Aug, 7:30 PM',
          bookingDetailScreenLink: 'dovezuzavozo://deal-detail/9',
        },
      ],
    ]);
    expect(loginHost.logAppsflyerEvent).not.toHaveBeenCalled();
  });

  it.each([
    { name: 'a look at an old booking', route: 'BookingsListDetail', category: 'TOLQ' },
    { name: 'a reservation without an event name', route: 'DealCart', category: 'RESERVATION' },
  ])('reports nothing for $name', ({ route, category }) => {
    fireCleverTapAndAppsFlyerEvents(route, category, extractTOLQDealData(widgets()), '9', location);
    expect(host.logClevertapEvent).not.toHaveBeenCalled();
    expect(loginHost.logAppsflyerEvent).not.toHaveBeenCalled();
  });
});

describe('connection quality', () => {
  const cases: { name: string; record: Parameters<typeof setNetworkStrengthEvents>; context?: object }[] = [
    {
      name: "the host's answer",
      record: [EVENTS.NETWORK_STRENGTH, { screen: 'Home' }, true],
      context: { network_Strength: 'good' },
    },
    {
      name: "the home's advice",
      record: [EVENTS.NETWORK_STRENGTH, { screen: 'Home', payload: 'poor' }, true],
      context: { network_Strength: 'poor' },
    },
    {
      name: 'a restaurant',
      record: [
        EVENTS.ARE_YOU_HERE_CLICK,
        { screen: 'PayBillLanding', position: 3, payload: '{"restaurant_id":"5"}' },
      ],
      context: { restaurant_id: '5', network_Strength: 'good' },
    },
    {
      name: 'lite mode off its home',
      record: [EVENTS.LITE_MODE, { screen: 'PayBillLanding' }],
      context: { lite_mode_status: 'off', network_Strength: 'good' },
    },
    { name: 'any other event', record: [['a', 'b'], { screen: 'Home' }] },
  ];

  it.each(cases)('tells $name', async ({ record, context }) => {
    host.getConnectionQuality.mockResolvedValue('good');
    setNetworkStrengthEvents(...record);
    await new Promise(process.nextTick);

    const [event, { screen, position = 9999 }, isImpression] = record;
    const log = isImpression ? host.logImpression : host.logClickEvent;
    const text = context ? JSON.stringify(context) : '';
    expect(log.mock.calls).toEqual([[`FV-${screen}`, ...event, position, text, '']]);
  });

  it('is poor in lite mode and unknown when the host fails', async () => {
    const contexts = () => host.logClickEvent.mock.calls.map(call => JSON.parse(call[4]).network_Strength);
    host.getConnectionQuality.mockRejectedValue(new Error());
    setNetworkStrengthEvents(EVENTS.BACK_CLICK, { screen: 'PayBillLanding' });
    await new Promise(process.nextTick);
    AppGlobals.isFervolaLiteMode = true;
    setNetworkStrengthEvents(EVENTS.BACK_CLICK, { screen: 'PayBillLanding' });
    expect(contexts()).toEqual(['unknown', 'poor']);
  });
});
