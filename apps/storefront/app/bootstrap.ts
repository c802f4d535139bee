import { atMost } from '@platform/atMost';
import { User } from '@storefront/features/account/data/User';
import { LocalCartManager } from '@storefront/features/cart/data/LocalCartManager';
import { DorivHome, type HomeFeed } from '@storefront/features/home/data/home';
import { firstPictures } from '@storefront/features/home/firstPictures';
import { mastheadPicture } from '@storefront/features/home/mastheadPicture';
import { locationIn } from '@storefront/shell/address/LocationContext';
import { Counter } from '@storefront/shell/Counter';
import {
  type ConfigInfo,
  getCachedConfigInfo,
  loadConfigInfoFromServer,
  loadStoredConfigInfo,
  readConfigInfo,
} from '@storefront/shell/config-info/configInfo';
import { Device } from '@storefront/shell/Device';
import { fetchData, fetchNow } from '@storefront/shell/dataCache/dataCache';
import type { Resource } from '@storefront/shell/dataCache/defineEndpoint';
import { type HostHeaders, headerText } from '@storefront/shell/host/hostHeaders';
import { loadHostIdentity } from '@storefront/shell/hostIdentity';
import { Logger } from '@storefront/shell/Logger';
import { loadLaunchLink } from '@storefront/shell/launchLink';
import { RecentDorivTracker } from '@storefront/shell/RecentDorivTracker';
import { Session } from '@storefront/shell/Session';
import { handOverToSession, loadOwner } from '@storefront/shell/shopperSession';
import { prefetchPicture } from '@storefront/ui-kit/media/prefetchPicture';
import { Dimensions } from 'react-native';

/** How long the first screen waits for the services, in ms. Later answers reach the screens by themselves. */
const LONGEST_WAIT = 4000;
/**
 * In ms. What has come of the feed by then is drawn at once, without placeholders that would only flash up.
 */
const SHORT_WAIT = 200;

async function loadSession(headers: HostHeaders | null) {
  const session = Session.getInstance();
  if (!headers) return session.load();
  // The host may open the app again in the same process for somebody else.
  if (!session.isGuest() && session.userId !== headerText(headers, 'userId')) session.clear();
  return session.loadFromHeaders(headers);
}

function loadDevice(headers: HostHeaders | null) {
  const device = Device.getInstance();
  return headers ? device.loadFromHeaders(headers) : device.load();
}

async function loadHome(home: Resource<HomeFeed>) {
  const { width } = Dimensions.get('window');
  const feed = fetchData(home);
  const masthead = prefetchPicture(mastheadPicture(width));
  await Promise.all([masthead, ...firstPictures(await feed, width).map(prefetchPicture)]);
}

/** A failure is logged, and the start goes on. */
const settle = (work: Promise<unknown>) => work.catch(Logger.recordError);

type Start = {
  headers: HostHeaders | null;
  /** The first screen is the home, so its feed is fetched ahead. */
  opensHome?: boolean;
  setConfigInfo: (config: ConfigInfo) => void;
};

/** Gets ready what every screen relies on. Never fails, and no service can hold it up for long. */
export async function bootstrap({ headers, opensHome, setConfigInfo }: Start) {
  loadHostIdentity(headers);
  await Promise.all(
    [
      loadSession(headers),
      loadOwner(),
      loadDevice(headers),
      Counter.getInstance().load(),
      RecentDorivTracker.getInstance().load(),
      LocalCartManager.getInstance().load(),
      loadStoredConfigInfo(),
      loadLaunchLink(),
    ].map(settle),
  );
  handOverToSession();
  settle(Device.getInstance().save());

  const home = opensHome ? DorivHome(locationIn(headers)) : undefined;
  const answers: Promise<unknown>[] = [];
  if (home) answers.push(atMost(SHORT_WAIT, settle(loadHome(home))));
  const config = readConfigInfo(headers?.configInfo) ?? getCachedConfigInfo();
  answers.push(loadConfigInfoFromServer(setConfigInfo, config));
  if (!headers) answers.push(settle(fetchNow(User())));
  await atMost(LONGEST_WAIT, Promise.all(answers));
}
