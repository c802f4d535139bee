/** Draws a picture from its address. */
export { Image as Picture } from 'react-native';
