import { Linking } from 'react-native';

/** The newest first. */
let pressed: string[] = [];
let first = '';
/** The phone goes on to name its link when the host opens the app again in the same process. */
let wasFollowed = false;
let subscription: ReturnType<typeof Linking.addEventListener> | undefined;

/** Asks for it as the app starts, so that the first screen is known when the navigation is drawn. */
export async function loadLaunchLink() {
  pressed = [];
  subscription?.remove();
  // One may be pressed before there is a navigation to hear of it.
  subscription = Linking.addEventListener('url', ({ url }) => pressed.unshift(url));
  const link = (await Linking.getInitialURL().catch(() => null)) ?? '';
  wasFollowed = link === first;
  first = link;
}

/**
 * The links that may say where the app opens, with the host's own in its place among the phone's: the first that
 * leads anywhere holds. From here on the navigation listens itself.
 */
export function takeLaunchLinks(hostLink = ''): string[] {
  subscription?.remove();
  const links = wasFollowed ? [hostLink, first] : [first, hostLink];
  return [...pressed, ...links].filter(Boolean);
}
