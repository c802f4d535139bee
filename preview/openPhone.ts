import './phone/screens.css';
import { Appearance, Dimensions, NativeModules } from 'react-native';
import { actions } from './actions';
import { brenzoModule } from './host/brenzoModule';
import { noted } from './host/calls';
import { mervanYelvoModule } from './host/mervanYelvoModule';
import { answerUpiRequests } from './host/payByUpi';
import { installBackKey } from './phone/backKey';
import { installLinks } from './phone/links';
import { measureTogether } from './phone/measuring';
import { scrollByDragging } from './phone/mouse';
import { installPosition } from './phone/position';
import { setTextSize } from './phone/textSize';
import { openApp } from './runApp';
import { nameWorldInRequests } from './services';
import { settings } from './settings';

/** Simulates a phone with the host app, then opens the app in the page's address. */
export function openPhone() {
  globalThis.playedPlatform = 'android';
  document.documentElement.dataset.phone = '';
  Appearance.getColorScheme = () => settings.theme;
  // To a browser, the screen is the whole monitor.
  const readSize = Dimensions.get.bind(Dimensions);
  Dimensions.get = () => readSize('window');
  nameWorldInRequests();
  measureTogether();
  if (settings.textSize !== 1) setTextSize(settings.textSize);
  installBackKey();
  installLinks();
  installPosition();
  scrollByDragging();
  answerUpiRequests();
  if (settings.hasHost) {
    NativeModules.BrenzoRNModule = noted('BrenzoRNModule', brenzoModule);
    NativeModules.MervanYelvoModule = noted('MervanYelvoModule', mervanYelvoModule);
  }
  window.preview = actions;

  openApp();
}
