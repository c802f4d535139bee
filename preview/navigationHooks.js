import * as pageBack from '../node_modules/@react-navigation/native/lib/module/useBackButton.js';
import * as phoneBack from '../node_modules/@react-navigation/native/lib/module/useBackButton.native.js';
import * as pageTitle from '../node_modules/@react-navigation/native/lib/module/useDocumentTitle.js';
import * as phoneTitle from '../node_modules/@react-navigation/native/lib/module/useDocumentTitle.native.js';
import * as pageLinking from '../node_modules/@react-navigation/native/lib/module/useLinking.js';
import * as phoneLinking from '../node_modules/@react-navigation/native/lib/module/useLinking.native.js';
import { storePage } from './settings';

// A browser that shows the phone app navigates like a phone: the back key and links come from the host, not
// from the address bar. Only a store's own page navigates like a web page. The bundler replaces the
// navigation library's hooks by these.
export const { useBackButton } = storePage ? pageBack : phoneBack;
export const { useDocumentTitle } = storePage ? pageTitle : phoneTitle;
export const { useLinking } = storePage ? pageLinking : phoneLinking;
