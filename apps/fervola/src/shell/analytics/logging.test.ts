import '@fervola/testing/host';

import { host } from '@fervola/testing/host';
import { AppGlobals } from '../AppGlobals';
import { EVENTS } from './events';
import {
  logClickEvent,
  logImpression,
  logNRCustomFervolaEvent,
  startPerfMonitor,
  stopInitialLoad,
} from './logging';

beforeEach(() => {
  jest.resetAllMocks();
  AppGlobals.currentScreen = 'Details';
  AppGlobals.previousScreen = 'Home';
  AppGlobals.disabledNrEvents = [];
});

it('fills what the caller leaves out', () => {
  logClickEvent([], {});
  expect(host.logClickEvent.mock.calls).toEqual([['FV-invalid', 'invalid', 'invalid', 9999, '-', 'FV-Home']]);

  AppGlobals.previousScreen = '';
  logImpression(['deal'], { screen: '', position: 0 });
  expect(host.logImpression.mock.calls).toEqual([['', 'deal', '', 0, '-', '']]);
});

it('sends a click again without the previous screen to a host that refuses it, and reports that', () => {
  host.logClickEvent.mockImplementation((...args) => {
    if (args.length > 5) throw new Error('5 arguments');
  });
  logClickEvent(['deal', 'deal-click'], { screen: 'Home', position: 2, context: 'context' });
  expect(host.logClickEvent).toHaveBeenLastCalledWith('FV-Home', 'deal', 'deal-click', 2, 'context');
  expect(host.logAPIErrorPerfMonitor).toHaveBeenCalledWith('details', 'logClickEvent', expect.any(String));
});

it('never stops a tap, even when the host refuses everything', () => {
  host.logClickEvent.mockImplementation(() => {
    throw new Error('broken');
  });
  expect(() => logClickEvent(EVENTS.PAY_BTN_CLICK, { screen: 'Home' })).not.toThrow();
});

it('leaves out the performance events that the server switched off', () => {
  AppGlobals.disabledNrEvents = ['loadEvent_imageLoad'];
  startPerfMonitor('loadEvent_imageLoad_a.png', 'fv_custom_load');
  logNRCustomFervolaEvent('loadEvent_imageLoadFailed', 'a.png');
  startPerfMonitor('loadEvent_imageLoad', 'fv_page_load');
  logNRCustomFervolaEvent('share_error', '');

  expect(host.startPerfMonitor.mock.calls).toEqual([
    ['loadevent_imageload', 'fv_page_load_loadevent_imageload'],
  ]);
  expect(host.logAPIErrorPerfMonitor.mock.calls).toEqual([['details', 'share_error', 'NA']]);
});

it('ends the launch trace with and without a first route', () => {
  stopInitialLoad('Home');
  stopInitialLoad();
  expect(host.stopInitialLoadTrace.mock.calls).toEqual([
    ['home', 'fv_app_launch_time_home'],
    ['', 'fv_app_launch_time'],
  ]);
});
