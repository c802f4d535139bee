import { BackHandler, DeviceEventEmitter } from 'react-native';
import { leaveHostScreen } from '../host/ask';
import { closeApp } from '../runApp';

type Listener = Parameters<typeof BackHandler.addEventListener>[1];

let listeners: Listener[] = [];

/** Adds the phone's back key, which React Native Web lacks. */
export function installBackKey() {
  BackHandler.addEventListener = (_event, listener) => {
    listeners = [listener, ...listeners];
    return {
      remove: () => {
        listeners = listeners.filter(other => other !== listener);
      },
    };
  };
  BackHandler.exitApp = closeApp;
  DeviceEventEmitter.addListener('hardwareBackPress', askListeners);
}

/**
 * Calls the handlers in Android's order: overlays first, then the newest listener. If none takes the press,
 * the app closes.
 */
export function pressBack() {
  if (leaveHostScreen() || closeModal()) return;
  askListeners({ timeStamp: performance.now() });
}

function askListeners({ timeStamp }: { timeStamp: number }) {
  const event = { type: 'hardwareBackPress', timeStamp };
  if (!listeners.some(listener => listener(event))) closeApp();
}

/** React Native Web's modals close on Escape instead of the back key, and stop the event. */
function closeModal() {
  let isTaken = true;
  const onUntaken = () => {
    isTaken = false;
  };
  window.addEventListener('keyup', onUntaken);
  document.body.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  window.removeEventListener('keyup', onUntaken);
  return isTaken;
}
