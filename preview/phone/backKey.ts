import { BackHandler, DeviceEventEmitter } from 'react-native';
import { leaveHostScreen } from '../host/ask';
import { closeApp } from '../runApp';

type Listener = Parameters<typeof BackHandler.addEventListener>[1];

let listeners: Listener[] = [];

/** Gives the browser the phone's back key, which React Native Web leaves out. */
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

/** Asks as Android does: what lies on top, then the newest listener first; if none wants it, the app closes. */
export function pressBack() {
  if (leaveHostScreen() || closeModal()) return;
  askListeners({ timeStamp: performance.now() });
}

function askListeners({ timeStamp }: { timeStamp: number }) {
  const event = { type: 'hardwareBackPress', timeStamp };
  if (!listeners.some(listener => listener(event))) closeApp();
}

/** A modal of React Native Web hears Escape where the phone's hears the back key, and keeps the event to itself. */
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
