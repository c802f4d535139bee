import { Linking } from 'react-native';

/** The links that were pressed, the newest first. */
let pressed: string[] = [];
let first = '';
/**
 * Whether the phone's first link was used by an earlier opening: in the same process, the phone returns it
 * again.
 */
let wasFollowed = false;
let subscription: ReturnType<typeof Linking.addEventListener> | undefined;

/** Loads the link before the navigation is drawn, so that the first screen is known by then. */
export async function loadLaunchLink() {
  pressed = [];
  subscription?.remove();
  // Collects links that are pressed before the navigation listens to them.
  subscription = Linking.addEventListener('url', ({ url }) => pressed.unshift(url));
  const link = (await Linking.getInitialURL().catch(() => null)) ?? '';
  wasFollowed = link === first;
  first = link;
}

/**
 * The links that may decide the first screen, in order of precedence, with the host's own link among them.
 * The first one that matches a screen counts. From here on the navigation itself listens to links.
 */
export function takeLaunchLinks(hostLink = ''): string[] {
  subscription?.remove();
  const links = wasFollowed ? [hostLink, first] : [first, hostLink];
  return [...pressed, ...links].filter(Boolean);
}
