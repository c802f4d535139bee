import { Linking } from 'react-native';

let links: string[] = [];
let subscription: ReturnType<typeof Linking.addEventListener> | undefined;

/** Asks for it as the app starts, so that the first screen is known when the navigation is drawn. */
export async function loadLaunchLink() {
  links = [];
  subscription?.remove();
  // One may be pressed before there is a navigation to hear of it.
  subscription = Linking.addEventListener('url', ({ url }) => links.unshift(url));
  const first = await Linking.getInitialURL().catch(() => null);
  if (first) links.push(first);
}

/** The links that the phone opened the app with, the newest first. From here on the navigation listens itself. */
export function takeLaunchLinks(): readonly string[] {
  subscription?.remove();
  return links;
}
