import { type InitialState, NavigationContainer } from '@react-navigation/native';
import { recordEvents } from '@storefront/shell/analytics/testing/recordEvents';
import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';
import { loadLaunchLink } from '@storefront/shell/launchLink';
import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { RootRoutes } from '../routes';
import { dorivRouteLinking } from './dorivRouteLinking';
import { storeRouteLinking } from './storeRouteLinking';

const HOST = 'brenzo://doriv';
const OWN = 'brenzokivos://';
const SHOP = `https://lamp-house.${DORIV_DOMAIN}`;

const events = recordEvents();
/** The recorded events of each launch. */
const launched = () => events().flatMap(({ action, context }) => (action === 'launch' ? [context] : []));
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();

beforeEach(() => {
  jest.clearAllMocks();
});

/** A stack as text, from the bottom up, with the routes' params: "Home + Product(id=1)". */
function outline(state: InitialState | undefined): string {
  const routes = state?.routes.map(({ name, params = {}, state: inner }) => {
    const told = Object.entries(params).map(([key, value]) => `${key}=${value}`);
    return name + (told.length ? `(${told.join(', ')})` : '') + (inner ? ` › ${outline(inner)}` : '');
  });
  return routes?.join(' + ') ?? 'home';
}

/** The screens that the app opens for a link; after an arrow, those that the store opens. */
async function placeOf(url: string) {
  const linking = dorivRouteLinking(url);
  let state: InitialState | undefined;
  const getStateFromPath: typeof linking.getStateFromPath = (path, config) => {
    state = linking.getStateFromPath?.(path, config);
    return state as never;
  };
  await render(<NavigationContainer linking={{ ...linking, getStateFromPath }}>{null}</NavigationContainer>);
  await act(async () => {});

  const { name, params } = state?.routes[0] ?? {};
  if (name !== 'RaviRurev') return outline(state);
  const { slug, initialPath, storyId } = params as RootRoutes['RaviRurev'];
  const store = storeRouteLinking(initialPath);
  return `${slug}${storyId ? `(storyId=${storyId})` : ''} → ${outline(initialPath ? store.getStateFromPath(initialPath, store.config) : undefined)}`;
}

describe('a link opens', () => {
  it.each([
    // From the host app, by its scheme and by the storefront's own
    ['', 'home'],
    [HOST, 'DorivHome › Explore'],
    [`${HOST}/`, 'DorivHome › Explore'],
    [`${HOST}?utm=x`, 'DorivHome › Explore(utm=x)'],
    [`${HOST}/chat`, 'DorivHome › Chat'],
    [`${HOST}/carts`, 'DorivHome › Carts'],
    [`${HOST}/search?q=lamp+shade`, 'Search(q=lamp shade)'],
    [`${HOST}/collection/STORE/7`, 'Collection(type=STORE, id=7)'],
    [`${HOST}/my-account`, 'DorivMyAccount'],
    [`${HOST}/products/123/lamp-house?variantId=7`, 'Product(id=123, slug=lamp-house, variantId=7)'],
    [`${HOST}/order/5?orderKey=k`, 'Order(id=5, orderKey=k)'],
    [`${HOST}/order-track/5`, 'Tracking(id=5)'],
    [`${HOST}/chat/42`, 'ChatConversation(storeId=42)'],
    [`${HOST}/rating-and-review/5/42`, 'RatingAndReview(orderId=5, storeId=42)'],
    [`${HOST}/slot-selection/9/lamp-house`, 'SlotSelection(id=9, slug=lamp-house)'],
    [`${HOST}/guest-checkout`, 'GuestCheckout'],
    [`${HOST}/account`, 'Account'],
    [`${HOST}/account/settings`, 'Account › ProfileSettings'],
    [`${HOST}/account/followed-stores`, 'Account › FollowedStores'],
    [`${HOST}/account/faq`, 'Account › FAQ'],
    [`${HOST}/account/saved-address`, 'Account › SavedAddresses'],
    [`${HOST}/account/terms-and-conditions`, 'Account › TermsAndConditions'],
    [`${HOST}/account/help`, 'Account › Help › HelpHome'],
    [`${HOST}/account/help/orders`, 'Account › Help › HelpHome + HelpDetailsLevelOne(level1=orders)'],
    [
      `${HOST}/account/help/orders/late`,
      'Account › Help › HelpHome + HelpDetailsLevelTwo(level1=orders, level2=late)',
    ],
    [`${OWN}search`, 'Search'],
    [`${OWN}doriv/store/lamp-house`, 'lamp-house → home'],
    [`${HOST}/doriv/store/lamp-house`, 'lamp-house → home'],
    [`${HOST}/store/lamp-house?initialPath=cart`, 'lamp-house → Home › Cart'],

    // From the web, into a store
    [SHOP, 'lamp-house → home'],
    [`${SHOP}/`, 'lamp-house → Home › Shop'],
    [`${SHOP}?utm=x`, 'lamp-house → Home › Shop(utm=x)'],
    [`${SHOP}?story_id=s%2F7`, 'lamp-house(storyId=s/7) → Home › Shop(storyId=s/7)'],
    [`${SHOP}#new`, 'lamp-house → Home › Shop'],
    [`http://lamp-house.${DORIV_SITE_DOMAIN}/cart`, 'lamp-house → Home › Cart'],
    [`https://lamp.house.${DORIV_DOMAIN}/my-account`, 'lamp.house → Home › MyAccount'],
    [`${SHOP}/about?ref=products`, 'lamp-house → Home › About(ref=products)'],
    [`${SHOP}/products/123`, 'lamp-house → Home + Product(id=123, slug=lamp-house)'],
    [
      `${SHOP}/products/123/?variantId=7#size`,
      'lamp-house → Home + Product(id=123, slug=lamp-house, variantId=7)',
    ],
    [
      `${SHOP}/products/123/lamp-house?variantId=7`,
      'lamp-house → Home + Product(id=123, slug=lamp-house, variantId=7)',
    ],
    [`${SHOP}/coupons?cartId=3`, 'lamp-house → Home + Coupons(cartId=3)'],
    [`${SHOP}/cart?key=k1&errorMessage=Pay%20again`, 'lamp-house → Home › Cart(key=k1)'],
    [`${SHOP}/address`, 'lamp-house → Home + Address › SearchLocation'],
    [`${SHOP}/address/map`, 'lamp-house → Home + Address › SearchLocation + Map'],
    [`${SHOP}/address/form`, 'lamp-house → Home + Address › SearchLocation + AddressForm'],
    [`${SHOP}/payment`, 'lamp-house → Home + Payment › PaymentHome'],
    [`${SHOP}/payment/proceed`, 'lamp-house → Home + Payment › PaymentProceed › PaymentTimer'],
    [`${SHOP}/payment/proceed/verify`, 'lamp-house → Home + Payment › PaymentProceed › PaymentVerify'],
    [`${SHOP}/payment/proceed/success`, 'lamp-house → Home + Payment › PaymentProceed › PaymentSuccess'],
    [`${SHOP}/auth`, 'lamp-house → Home + Auth › Login'],
    [`${SHOP}/auth/signup`, 'lamp-house → Home + Auth › Signup'],
    [`${SHOP}/auth/otp-verify`, 'lamp-house → Home + Auth › VerifyOtp'],
    [`${SHOP}/auth/otp-verify?phoneNumber=9876543210`, 'lamp-house → Home + Auth › VerifyOtp'],
    [`${SHOP}/order/5`, 'lamp-house → Home + Order(id=5)'],
    [`${SHOP}/account/faq`, 'lamp-house → Home + Account › FAQ'],

    // Nowhere
    [`${HOST}/no/such/path`, 'NotFound'],
    [`${HOST}/search/more`, 'NotFound'],
    [`${SHOP}/no/such/path`, 'lamp-house → Home + NotFound'],
    [`${SHOP}/update-address/12`, 'lamp-house → home'],
    ['https://elsewhere.example/search', 'home'],
    [`https://lamp-house.${DORIV_DOMAIN}.elsewhere.example/cart`, 'home'],
    [`https://${DORIV_DOMAIN}.elsewhere.example`, 'home'],
    ['not a link', 'home'],

    // Malformed
    [`${HOST}/store/%`, '% → home'],
    [`${HOST}/store/%E0%A4%A`, '%E0%A4%A → home'],
    [`${HOST}/store/lamp-house?initialPath=%E0%A4%A`, 'lamp-house → Home + NotFound'],
    [`${HOST}/store/lamp-house?initialPath`, 'lamp-house → home'],
    [`${HOST}/store/lamp-house?initialPath=cart&initialPath=about`, 'lamp-house → Home › About'],
    [`${HOST}/store/..%2F..%2Fuser`, '../../user → home'],
    [`${HOST}/account?screen=nowhere&params=x`, 'Account'],
    [`${HOST}/order/5?__proto__=x`, 'Order(id=5)'],

    // Values that aren't text
    [`${HOST}/order/5?paymentFailed=true&paymentFailed=false`, 'Order(id=5, paymentFailed=false)'],
    [`${HOST}/order/5?paymentFailed=maybe`, 'Order(id=5)'],
    [
      `${HOST}/rating-and-review/5/42?defaultRating=4`,
      'RatingAndReview(orderId=5, storeId=42, defaultRating=4)',
    ],
    [`${HOST}/rating-and-review/5/42?defaultRating=99`, 'RatingAndReview(orderId=5, storeId=42)'],
    [`${HOST}/guest-checkout?initialScreen=ELSEWHERE`, 'GuestCheckout'],
  ])('%s', async (link, place) => {
    expect(await placeOf(link)).toBe(place);
  });
});

const BLOG = `https://blog.${DORIV_DOMAIN}/lamps`;
const IN_BROWSER = `googlechrome://navigate?url=${BLOG}`;

describe('a start', () => {
  it.each([
    {
      name: 'by a link of the phone, which wins over the host’s',
      phone: `${HOST}/search?q=lamp&phoneNumber=98`,
      host: HOST,
      context: { q: 'lamp' },
      gives: `${HOST}/search?q=lamp&phoneNumber=98`,
    },
    {
      name: 'by the host, which a link of its own had opened',
      phone: 'brenzo://food/orders/5?source=push',
      host: `${HOST}/store/lamp-house?initialPath=%2Fpayment%2Fproceed%2Fverify%3Forder_token%3Dsecret`,
      context: { initialPath: '/payment/proceed/verify' },
      gives: `${HOST}/store/lamp-house?initialPath=%2Fpayment%2Fproceed%2Fverify%3Forder_token%3Dsecret`,
    },
    { name: 'without any link', context: {}, gives: null },
    { name: 'by a page of the platform', host: BLOG, context: {}, gives: null, opens: IN_BROWSER },
    {
      name: 'by a lookalike of one',
      host: `https://${DORIV_DOMAIN}.elsewhere.example`,
      context: {},
      gives: null,
    },
  ])('$name', async ({ phone = null, host, context, gives, opens }) => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(phone);
    await loadLaunchLink();
    expect(dorivRouteLinking(host).getInitialURL?.()).toBe(gives);
    expect(launched()).toEqual([JSON.stringify(context)]);
    expect(openURL.mock.calls.flat()).toEqual(opens ? [opens] : []);
  });

  it('by the link that was pressed while the app got ready', async () => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(HOST);
    const press = listenForLinks();
    await loadLaunchLink();
    press.link(`${SHOP}/cart`);
    expect(dorivRouteLinking().getInitialURL?.()).toBe(`${HOST}/store/lamp-house?initialPath=%2Fcart`);
  });

  it('by the host’s newer link, when the phone still names the one of an earlier start', async () => {
    jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${HOST}/carts`);
    const openedBy = async (host?: string) => {
      await loadLaunchLink();
      return dorivRouteLinking(host).getInitialURL?.();
    };
    expect(await openedBy()).toBe(`${HOST}/carts`);
    expect(await openedBy(`${HOST}/search`)).toBe(`${HOST}/search`);
    expect(await openedBy()).toBe(`${HOST}/carts`);
  });

  it('survives a phone that can’t say its link, and one without that browser', async () => {
    jest.spyOn(Linking, 'getInitialURL').mockRejectedValue(new Error('No intent'));
    await loadLaunchLink();
    openURL.mockRejectedValueOnce(new Error('No such app'));
    expect(dorivRouteLinking(BLOG).getInitialURL?.()).toBeNull();
  });
});

/** Stands in for links that are pressed outside of the app: the returned `link` delivers one. */
function listenForLinks() {
  const press = { link: (_url: string) => {}, stopped: jest.fn() };
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    press.link = url => (listener as (event: { url: string }) => void)({ url });
    return { remove: press.stopped } as never;
  });
  return press;
}

it('follows a link that arrives later, and drops a page of the platform', () => {
  const press = listenForLinks();
  const listener = jest.fn();
  const unsubscribe = dorivRouteLinking().subscribe?.(listener);

  press.link(BLOG);
  expect([listener.mock.calls, launched()]).toEqual([[], []]);
  expect(openURL).toHaveBeenCalledWith(IN_BROWSER);

  press.link(`${SHOP}/cart`);
  expect(listener).toHaveBeenCalledWith(`${HOST}/store/lamp-house?initialPath=%2Fcart`);
  expect(launched()).toHaveLength(1);

  unsubscribe?.();
  expect(press.stopped).toHaveBeenCalled();
});

describe('the address of a store’s own page', () => {
  const { config, getPathFromState } = storeRouteLinking();
  const home = { name: 'Home' };
  const order = { name: 'Order', params: { id: '5', orderKey: 'k' } };

  // A reload opens the page that the address names.
  it.each([
    { name: 'is that of the screen in front', routes: [home, order], path: '/order/5?orderKey=k' },
    {
      name: 'stays the order’s during its return',
      routes: [home, order, { name: 'SelectReturnItems' }, { name: 'SelectReturnReason' }],
      path: '/order/5?orderKey=k',
    },
    { name: 'stays the store’s during a search', routes: [home, { name: 'StoreCatalogSearch' }], path: '/' },
    { name: 'is the store’s for a search alone', routes: [{ name: 'StoreCatalogSearch' }], path: '/' },
  ])('$name', ({ routes, path }) => {
    expect(getPathFromState({ routes, index: routes.length - 1 }, config)).toBe(path);
  });
});
