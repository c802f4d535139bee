import { answerUpiRequests, isUpiLink, payByUpi } from './host/payByUpi';
import { setInBackground } from './phone/appState';
import { openApp } from './runApp';
import { nameWorldInRequests } from './services';

/** A store's own web page runs in a plain browser, without a host or a back key. */
export function openStorePage() {
  nameWorldInRequests();
  answerUpiRequests();
  window.navigation.addEventListener('navigate', event => {
    const { url } = event.destination;
    if (!isUpiLink(url)) return;
    event.preventDefault();
    leaveForUpiApp(url);
  });
  openApp();
}

async function leaveForUpiApp(link: string) {
  setInBackground(true);
  // If the app is missing, a browser doesn't report that, either.
  await payByUpi('UPI app', link).catch(() => {});
  setInBackground(false);
}
