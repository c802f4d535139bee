import type { HttpHeaders } from '@platform/HttpClient';
import { platformOS } from '@platform/platformOS';
import { randomId } from '@platform/randomId';
import { version } from '../../../../package.json';
import { Device } from '../Device';
import { hostIdentity } from '../hostIdentity';
import { Session } from '../Session';
import { belongsToService } from './belongsToService';

/**
 * The headers that the consumer and seller services need with every request. Other services must not get
 * them.
 */
export function standardHeaders(endpoint: string): HttpHeaders {
  if (!belongsToService(endpoint, ['CONSUMER_SERVICE_HOST', 'SELLER_SERVICE_HOST'])) return {};
  const session = Session.getInstance();
  const device = Device.getInstance();
  return {
    tid: session.tid,
    sid: session.sid,
    token: session.token,
    latitude: hostIdentity.lat,
    longitude: hostIdentity.lng,
    bzuid: hostIdentity.bzuid,
    platform: platformOS,
    deviceId: device.deviceId,
    'app-version': device.appVersion,
    'version-code': device.versionCode,
    'request-id': randomId(),
    'x-kivos-version': version,
  };
}
