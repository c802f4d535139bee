import { Dimensions } from 'react-native';

const SIDE = 16;

/** Read at the start of the app, as a panel must keep its height while it plays. */
export const WINDOW_WIDTH = Dimensions.get('window').width;
export const PANEL_HEIGHT = Math.ceil(1.77 * (WINDOW_WIDTH - 2 * SIDE));
export const PANEL_RADIUS = 20;
