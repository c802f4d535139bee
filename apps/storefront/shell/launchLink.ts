import { Linking } from 'react-native';

let link = '';

/** Asks for it as the app starts, so that the first screen is known when the navigation is drawn. */
export async function loadLaunchLink() {
  link = (await Linking.getInitialURL().catch(() => null)) ?? '';
}

/** The link that the phone opened the app with. */
export const launchLink = () => link;
