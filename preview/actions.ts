import { hostCalls } from './host/calls';
import { emitHostEvent, resumeApp } from './host/mervanYelvoModule';
import { session } from './host/session';
import { setInBackground } from './phone/appState';
import { pressBack } from './phone/backKey';
import { sendLink } from './phone/links';
import { isAppOpen } from './runApp';
import { SERVICES_ORIGIN, setNetwork } from './services';
import { settings } from './settings';

/** What a hand does to the phone and its host; the panel and the journeys use it as `window.preview`. */
export const actions = {
  /** Presses the phone's back key. */
  back: pressBack,
  background() {
    setInBackground(true);
    if (settings.app === 'fervola') emitHostEvent('FERVOLA_ONBLUR_EVENT', undefined);
  },
  /** Returns to the app, for the dining-out app with other session headers when some are given. */
  foreground(headers?: Parameters<typeof resumeApp>[0]) {
    setInBackground(false);
    if (settings.app === 'fervola') resumeApp(headers);
  },
  /** Ends the shopper's session at the host and the services; the app learns of it when it next asks. */
  async endSession() {
    session.shopper = null;
    await fetch(`${SERVICES_ORIGIN}/preview/end-sessions`, { method: 'POST' });
  },
  /** Follows a link while the app runs. */
  openLink(url: string) {
    if (settings.app === 'fervola') emitHostEvent('DEEPLINK_INFO_EVENT', url);
    else sendLink(url);
  },
  network: setNetwork,
  /** Sends any event of the dining-out app's host. */
  emit: emitHostEvent,
  /** What the app asked of its host and its phone, newest first. */
  calls: hostCalls,
  isAppOpen,
};

declare global {
  interface Window {
    preview?: typeof actions;
  }
}
