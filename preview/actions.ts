import { hostCalls } from './host/calls';
import { emitHostEvent, resumeApp } from './host/mervanYelvoModule';
import { session } from './host/session';
import { setInBackground } from './phone/appState';
import { pressBack } from './phone/backKey';
import { sendLink } from './phone/links';
import { isAppOpen } from './runApp';
import { SERVICES_ORIGIN, setNetwork } from './services';
import { settings } from './settings';

/**
 * The preview's controls for the phone and its host; the panel and the journeys use them as `window.preview`.
 */
export const actions = {
  /** Presses the phone's back key. */
  back: pressBack,
  background() {
    setInBackground(true);
    if (settings.app === 'fervola') emitHostEvent('FERVOLA_ONBLUR_EVENT', undefined);
  },
  /** Returns to the app; the dining-out app can be given other session headers. */
  foreground(headers?: Parameters<typeof resumeApp>[0]) {
    setInBackground(false);
    if (settings.app === 'fervola') resumeApp(headers);
  },
  /** Ends the shopper's session at the host and the services; the app notices with its next request. */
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
  /** Sends an event of the dining-out app's host. */
  emit: emitHostEvent,
  /** The app's calls to its host and its phone, newest first. */
  calls: hostCalls,
  isAppOpen,
};

declare global {
  interface Window {
    preview?: typeof actions;
  }
}
