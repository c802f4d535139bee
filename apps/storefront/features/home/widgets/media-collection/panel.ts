import { Dimensions } from 'react-native';

const SIDE = 16;

/** Of the window as the app starts: a panel that plays keeps its height. */
export const WINDOW_WIDTH = Dimensions.get('window').width;
export const PANEL_HEIGHT = Math.ceil(1.77 * (WINDOW_WIDTH - 2 * SIDE));
export const PANEL_RADIUS = 20;
