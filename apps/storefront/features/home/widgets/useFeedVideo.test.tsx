import { useFocusEffect } from '@react-navigation/native';
import { passTime } from '@storefront/design/testing/passTime';
import {
  ViewableItemsContext,
  ViewableItemsContextProvider,
} from '@storefront/ui-kit/widgets/ViewableItemsContext';
import { act, renderHook } from '@testing-library/react-native';
import { use } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useFeedVideo } from './useFeedVideo';

jest.mock('@react-navigation/native');
jest.useFakeTimers();

const focusEffect = jest.mocked(useFocusEffect);
const listen = jest.spyOn(AppState, 'addEventListener');

async function watch() {
  const { result } = await renderHook(
    () => ({ video: useFeedVideo('potter', false), feed: use(ViewableItemsContext) }),
    { wrapper: ViewableItemsContextProvider },
  );
  const settle = () => passTime(1000);
  let leave: ReturnType<Parameters<typeof useFocusEffect>[0]>;
  return {
    state: () => {
      const { hasPlayer, paused, muted } = result.current.video;
      return `${hasPlayer ? (paused ? 'paused' : 'plays') : 'poster'}${muted ? '' : ', loud'}`;
    },
    report: async (isViewable: boolean, id = 'potter') => {
      await act(async () =>
        result.current.feed.onViewableItemsChanged({
          changed: [{ item: { id }, isViewable }],
          viewableItems: [],
        }),
      );
      await settle();
    },
    soundOn: () => act(async () => result.current.video.toggleSound()),
    focus: async () => {
      await act(async () => {
        leave = focusEffect.mock.lastCall?.[0]();
      });
      await settle();
    },
    blur: () => act(async () => leave?.()),
    app: (state: AppStateStatus) =>
      act(async () => {
        for (const [, tell] of listen.mock.calls) tell(state as never);
      }),
  };
}

it('plays only while the feed, the screen and the app show it, and is silent after each absence', async () => {
  const video = await watch();
  await video.focus();
  await video.report(true, 'another');
  expect(video.state()).toBe('poster');

  await video.report(true);
  await video.soundOn();
  expect(video.state()).toBe('plays, loud');

  await video.blur();
  expect(video.state()).toBe('paused');
  await video.app('background');
  await video.app('active');
  expect(video.state()).toBe('paused');
  await video.focus();
  expect(video.state()).toBe('plays');

  await video.report(false);
  await video.blur();
  await video.focus();
  expect(video.state()).toBe('paused');
});
