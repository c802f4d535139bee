import { DORIV_DOMAIN, DORIV_SITE_DOMAIN } from '@storefront/shell/constants/addresses';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Linking, Share } from 'react-native';
import { StoreContext } from './data/StoreContext';
import type { StoreRecord } from './data/StoreDetail';
import { useShare } from './useShare';

const lune = { slug: 'lune', name: 'Lune', storeVersion: 'v1-store' } as StoreRecord;
const MAIN = `https://lune.${DORIV_DOMAIN}`;
const SITE = `https://lune.${DORIV_SITE_DOMAIN}`;

const shareFrom = async (inView: StoreRecord | null, given?: Parameters<typeof useShare>[0]) => {
  const { result } = await renderHook(() => useShare(given), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ToastContext value={[jest.fn(), jest.fn()]}>
        <StoreContext value={{ store: inView }}>{children}</StoreContext>
      </ToastContext>
    ),
  });
  return result.current;
};

const openSheet = jest
  .spyOn(Share, 'share')
  .mockResolvedValue({ action: 'sharedAction', activityType: undefined });
beforeEach(() => jest.clearAllMocks());

type Case = {
  name: string;
  inView?: StoreRecord;
  given?: Parameters<typeof useShare>[0];
  options?: Parameters<ReturnType<typeof useShare>>[0];
  message: string;
};

const product = { id: '7' };
const order = { id: '12', key: 'a+b&c#d' };
const cases: Case[] = [
  { name: 'the store in view', inView: lune, message: MAIN },
  {
    name: 'with words before the link',
    inView: lune,
    options: { description: 'See:' },
    message: `See: ${MAIN}`,
  },
  {
    name: 'a product before an order',
    inView: lune,
    options: { product, order },
    message: `${MAIN}/products/7`,
  },
  {
    name: 'an order with a key that keeps its signs',
    inView: lune,
    options: { order },
    message: `${MAIN}/order/12?orderKey=a%2Bb%26c%23d`,
  },
  { name: 'a store of the feed', given: { slug: 'lune', name: 'Lune' }, message: SITE },
  {
    name: 'a store that lives elsewhere than the one in view',
    inView: lune,
    given: { slug: 'lune', name: 'Lune', storeVersion: 'v2' },
    message: SITE,
  },
  {
    name: 'a slug that pretends to be another host',
    given: { slug: 'evil.example/', name: 'Evil' },
    message: `https://evil.example%2F.${DORIV_SITE_DOMAIN}`,
  },
];

it.each(cases)('shares $name', async ({ inView = null, given, options, message }) => {
  const share = await shareFrom(inView, given);
  await share(options);
  const title = (given ?? inView)?.name;
  expect(openSheet).toHaveBeenCalledWith({ title, message }, { dialogTitle: title });
});

it('shares nothing of a store without a slug', async () => {
  const share = await shareFrom(null, { slug: '', name: 'Nameless' });
  await share();
  expect(openSheet).not.toHaveBeenCalled();
});

it.each([true, false])('opens WhatsApp only where it can be opened: %s', async canOpen => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const share = await shareFrom(lune);
  await share({ social: 'whatsapp', description: 'Tea & more' });
  if (canOpen)
    expect(open).toHaveBeenCalledWith(expect.stringContaining('/?text=Tea%20%26%20more%20https%3A'));
  else expect(open).not.toHaveBeenCalled();
  expect(openSheet).not.toHaveBeenCalled();
});
