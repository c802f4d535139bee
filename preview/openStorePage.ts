import { answerUpiRequests, isUpiLink, payByUpi } from './host/payByUpi';
import { setInBackground } from './phone/appState';
import { openApp } from './runApp';
import { nameWorldInRequests } from './services';

/** A store's own web page stands in a plain browser: no host, no back key but the browser's. */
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
  // Where the app is missing, a browser says nothing either.
  await payByUpi('UPI app', link).catch(() => {});
  setInBackground(false);
}
