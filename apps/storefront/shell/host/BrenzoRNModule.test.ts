import { NativeModules } from 'react-native';
import { BrenzoRNModule } from './BrenzoRNModule';

const bridge = BrenzoRNModule.getInstance();

afterEach(() => {
  delete NativeModules.BrenzoRNModule;
});

const hosts = [
  { name: 'no host', module: undefined },
  { name: 'a host that knows none of the calls', module: {} },
];

describe.each(hosts)('with $name', ({ module }) => {
  beforeEach(() => {
    NativeModules.BrenzoRNModule = module;
  });

  it('does nothing, and refuses what needs an answer', async () => {
    bridge.openLogin(jest.fn());
    bridge.forceRefreshHomeScreen();
    bridge.hideSplashScreen();
    bridge.stopInitialLoadTrace('x');
    bridge.startPerfMonitor('x');
    bridge.logNRCustomEvent('a', 'b', 'c', 'd');
    bridge.exit();
    await expect(bridge.getAllUpiIntentAppsInstalledOnDevice()).rejects.toThrow(
      'Not able to get UPI apps from native',
    );
    await expect(bridge.launchIntent('upi://pay', 'app')).rejects.toThrow(
      'Not able to open native intent module',
    );
  });
});

it('leaves a changed home to the host once more on the way out', () => {
  const calls: string[] = [];
  NativeModules.BrenzoRNModule = {
    forceRefreshHomeScreen: () => calls.push('refresh'),
    exit: () => calls.push('exit'),
  };
  bridge.forceRefreshHomeScreen();
  bridge.exit();
  bridge.exit();
  expect(calls).toEqual(['refresh', 'refresh', 'exit', 'exit']);
});
