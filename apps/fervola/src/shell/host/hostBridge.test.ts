import type { NativeModules } from 'react-native';
import type { FrequencyCapping } from './MervanYelvoNativeModule';

type Bridge = typeof import('./hostBridge');

/** The modules are looked up once, so each host needs the bridge loaded anew. */
function bridgeOver(host?: Record<string, jest.Mock>): Bridge {
  let bridge: Bridge | undefined;
  jest.isolateModules(() => {
    const modules = require('react-native').NativeModules as typeof NativeModules;
    modules.MervanYelvoModule = host;
    bridge = require('./hostBridge');
  });
  return bridge as Bridge;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('answers without a host', async () => {
  const bridge = bridgeOver(undefined);

  await expect(bridge.isNetworkAvailable()).resolves.toBe(true);
  await expect(bridge.isFervolaLiteModelEnabled()).resolves.toBe(false);
  await expect(bridge.getConnectionQuality()).resolves.toBe('unknown');

  const callback = jest.fn();
  const others = Object.values(bridge).filter(value => typeof value === 'function');
  for (const call of others as ((...args: unknown[]) => unknown)[]) call(callback, 0, {} as FrequencyCapping);
  jest.runAllTimers();
  expect(callback).not.toHaveBeenCalled();
});

describe('native bars', () => {
  it('sends the bottom bar on the next frame, and only changes', () => {
    const toggleBottomBar = jest.fn();
    const bridge = bridgeOver({ toggleBottomBar });

    bridge.toggleBottomBar(true);
    bridge.toggleBottomBar(false);
    bridge.toggleBottomBar(false);
    expect(toggleBottomBar).not.toHaveBeenCalled();
    jest.runAllTimers();
    expect(toggleBottomBar.mock.calls).toEqual([[false]]);

    bridge.resetBottomBar();
    jest.runAllTimers();
    expect(toggleBottomBar.mock.calls).toEqual([[false], [false]]);
  });

  it('sends the status bar at once, and only changes', () => {
    const toggleStatusBar = jest.fn();
    const bridge = bridgeOver({ toggleStatusBar });

    bridge.toggleStatusBar(true);
    expect(toggleStatusBar).not.toHaveBeenCalled();
    bridge.toggleStatusBar(false);
    bridge.resetStatusBar();
    expect(toggleStatusBar.mock.calls).toEqual([[false], [false]]);
  });
});
