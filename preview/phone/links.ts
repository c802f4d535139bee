import { Linking, Share } from 'react-native';
import { ask } from '../host/ask';
import { noteCall } from '../host/calls';
import { isUpiLink, payByUpi } from '../host/payByUpi';

type Listener = (event: { url: string }) => void;

const listeners = new Set<Listener>();
const KNOWN_SCHEMES = ['http:', 'https:', 'tel:', 'mailto:', 'sms:', 'upi:', 'tez:', 'phonepe:', 'paytmmp:'];

/** Links and the share sheet as on a phone; other apps are named, but never opened. */
export function installLinks() {
  Object.assign(Linking, {
    // Null, as the host opens the app without a link of the phone's, and the page's own address isn't one.
    getInitialURL: async () => null,
    canOpenURL: async (url: string) => KNOWN_SCHEMES.some(scheme => url.startsWith(scheme)),
    openURL: async (url: string) => {
      noteCall('Phone', 'openURL', [url]);
      if (isUpiLink(url)) return payByUpi('UPI app', url);
      ask('Another app', url, {});
    },
    openSettings: async () => {
      noteCall('Phone', 'openSettings', []);
      await ask('Settings', 'The phone’s page for this app', {});
    },
    addEventListener: (_event: string, listener: Listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  });

  Share.share = async content => {
    noteCall('Phone', 'share', [content]);
    const text = 'message' in content ? (content.message ?? '') : '';
    const isShared = await ask('Share', text, { Send: true });
    return isShared
      ? { action: Share.sharedAction, activityType: undefined }
      : { action: Share.dismissedAction, activityType: undefined };
  };
}

export function sendLink(url: string) {
  for (const listener of listeners) listener({ url });
}
