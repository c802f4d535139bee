import { DorivHome } from '@storefront/features/home/data/home';
import { AppStateContext } from '@storefront/shell/app-state/appState';
import { readData, resetData, writeData } from '@storefront/shell/dataCache/dataCache';
import { refusal, serveConsumer } from '@storefront/testing/serveConsumer';
import { ToastContext } from '@storefront/ui-kit/feedback/useToast';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { use } from 'react';
import { FollowersCountStateContext, FollowersCountStateProvider } from './data/FollowersCountContext';
import { StoreContext } from './data/StoreContext';
import {
  StoreDeletedErrorSnackbarContextProvider,
  useStoreDeletedErrorSnackbarHandler,
} from './data/StoreDeletedErrorSnackbarContext';
import type { StoreRecord } from './data/StoreDetail';
import { StoreFollowStatus } from './data/StoreFollowStatus';
import { useFollowUnfollowStore } from './useFollowUnfollowStore';

const lune = { storeId: '42', slug: 'lune' } as StoreRecord;
const FOLLOW = 'POST /stores/42/follow';
const UNFOLLOW = 'DELETE /stores/42/follow';
const STATUS = 'GET /stores/42/follow-status';

const showToast = jest.fn();
let user: { id: string } | null;

const App = ({ children }: { children: ReactNode }) => (
  <AppStateContext value={{ user }}>
    <ToastContext value={[showToast, jest.fn()]}>{children}</ToastContext>
  </AppStateContext>
);

const InStore = ({ children }: { children: ReactNode }) => (
  <App>
    <StoreContext value={{ store: lune }}>
      <FollowersCountStateProvider initialState={{ 42: { followersCount: 9 } }}>
        <StoreDeletedErrorSnackbarContextProvider>{children}</StoreDeletedErrorSnackbarContextProvider>
      </FollowersCountStateProvider>
    </StoreContext>
  </App>
);

/** `useFollowUnfollowStore` as the heart on a feed's card uses it, and as the open store's header does. */
const card = (isStoreFollowed?: boolean) =>
  renderHook(() => useFollowUnfollowStore({ id: '42', isStoreFollowed }), { wrapper: App });
const header = () =>
  renderHook(
    () => ({
      ...useFollowUnfollowStore(),
      count: use(FollowersCountStateContext)?.['42']?.followersCount,
      isDeleted: useStoreDeletedErrorSnackbarHandler()[0],
    }),
    { wrapper: InStore },
  );

function deferred() {
  let resolve: (data: object) => void = () => {};
  const answer = new Promise<object>(done => {
    resolve = done;
  });
  return { answer, resolve };
}

let service: ReturnType<typeof serveConsumer>;
beforeEach(() => {
  resetData();
  service = serveConsumer({});
  showToast.mockClear();
  user = { id: '1' };
});

it('shows a follow everywhere before the server answers, and its count after', async () => {
  const { answer, resolve } = deferred();
  service.answers = { [STATUS]: false, [FOLLOW]: answer };
  const inStore = await header();
  const inFeed = await card(false);

  await act(async () => void inFeed.result.current.trigger());
  expect([inFeed.result.current.following, inStore.result.current.following]).toEqual([true, true]);
  expect(inFeed.result.current.loading).toBe(true);

  await act(async () => resolve({ storeFollowersCount: 10 }));
  expect(showToast.mock.calls).toEqual([['This kivo will now be available for you on Brenzo Doriv']]);
  expect(inStore.result.current.following).toBe(true);
});

it.each([
  { name: 'follow', isFollowed: false, toasts: [['Something went wrong']] },
  { name: 'unfollow', isFollowed: true, toasts: [] },
])('takes a refused $name back everywhere', async ({ isFollowed, toasts }) => {
  service.answers = { [STATUS]: isFollowed };
  const inStore = await header();
  const inFeed = await card(isFollowed);
  await act(async () => inStore.result.current.trigger());
  expect(service.asked.at(-1)).toBe(isFollowed ? UNFOLLOW : FOLLOW);
  expect([inFeed.result.current.following, inStore.result.current.following]).toEqual([
    isFollowed,
    isFollowed,
  ]);
  expect(showToast.mock.calls).toEqual(toasts);
  expect(inStore.result.current.count).toBe(9);
});

it.each([
  [{ storeFollowersCount: 10 }, 10],
  [{}, 9],
])('counts the followers as the answer %j says', async (data, count) => {
  service.answers = { [STATUS]: false, [FOLLOW]: data };
  const { result } = await header();
  await act(async () => result.current.trigger());
  expect(result.current.count).toBe(count);
});

it('says in the store that it is gone, and on a card that something went wrong', async () => {
  service.answers = { [STATUS]: false, [FOLLOW]: refusal(410) };
  const inStore = await header();
  await act(async () => inStore.result.current.trigger());
  expect(inStore.result.current).toMatchObject({ following: false, isDeleted: true });
  expect(showToast).not.toHaveBeenCalled();

  const inFeed = await card();
  await act(async () => inFeed.result.current.trigger());
  expect(showToast).toHaveBeenCalledWith('Something went wrong');
});

it('keeps a follow whose card has left the screen, without a toast', async () => {
  const { answer, resolve } = deferred();
  service.answers = { [FOLLOW]: answer };
  const first = await card(false);
  await act(async () => void first.result.current.trigger());
  await first.unmount();
  await act(async () => resolve({ storeFollowersCount: 10 }));
  expect(showToast).not.toHaveBeenCalled();
  expect((await card(false)).result.current.following).toBe(true);
});

/** An answer without data: the server may have changed something. */
const LOST = undefined;

describe('when nobody knows for sure', () => {
  it.each([
    { name: 'was made', isFollowed: true, toast: 'This kivo will now be available for you on Brenzo Doriv' },
    { name: 'never arrived', isFollowed: false, toast: 'Something went wrong' },
  ])('asks what became of a follow whose answer was lost: it $name', async ({ isFollowed, toast }) => {
    service.answers = { [FOLLOW]: LOST, [STATUS]: isFollowed };
    const { result } = await card(false);
    await act(async () => result.current.trigger());
    expect(result.current.following).toBe(isFollowed);
    expect(showToast.mock.calls).toEqual([[toast]]);
  });

  it('corrects the heart on a press instead of following twice', async () => {
    const { result } = await header();
    expect(result.current).toMatchObject({ following: false, loading: false });
    service.answers = { [STATUS]: true };
    await act(async () => result.current.trigger());
    expect(result.current.following).toBe(true);
    expect(service.asked).toEqual([STATUS, STATUS]);
  });

  it('asks before the next change when the server could not be reached', async () => {
    const { result } = await card(false);
    service.answers = { [FOLLOW]: LOST };
    await act(async () => result.current.trigger());
    expect(result.current.following).toBe(false);
    service.answers = { [STATUS]: true };
    await act(async () => result.current.trigger());
    expect(result.current.following).toBe(true);
    expect(service.asked.filter(request => request === FOLLOW)).toHaveLength(1);
  });
});

it('trusts the cache more than the feed', async () => {
  writeData(StoreFollowStatus({ storeId: '42' }), { follow: false });
  expect((await card(true)).result.current.following).toBe(false);
});

it('asks for the status when a guest signs in, and never for a guest', async () => {
  service.answers = { [STATUS]: true };
  user = null;
  const { result, rerender } = await header();
  expect(service.asked).toEqual([]);
  user = { id: '1' };
  await rerender({});
  expect(service.asked).toEqual([STATUS]);
  expect(result.current).toMatchObject({ following: true, canFollow: true });
});

it('puts a followed store into the home, whose other parts stay as the shopper left them', async () => {
  const none = { id: 'followed', type: 'GRID_WIDGET', context: { subType: 'FOLLOWED_DORIV' } };
  const followed = { id: 'followed', type: 'FOLLOW_WIDGET', data: { cards: [{ id: '42' }] } };
  const grid = (...cards: string[]) => ({ id: 'grid', type: 'GRID_WIDGET', data: { cards } });
  writeData(DorivHome(null), { widgets: [none, grid('a', 'b')] });
  service.answers = { [STATUS]: false, [FOLLOW]: {}, 'GET /home': { widgets: [grid('a'), followed] } };
  const { result } = await header();
  await act(async () => result.current.trigger());
  expect(readData(DorivHome(null))?.widgets).toEqual([followed, grid('a', 'b')]);
});
