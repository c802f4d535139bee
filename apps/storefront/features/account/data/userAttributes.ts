import { getUserHost } from '@storefront/shell/AppConfig';
import { dataOf } from '@storefront/shell/api/dataOf';
import { getApiClient } from '@storefront/shell/api/getApiClient';

type UserAttributes = { userEmail?: string };

type Changes = { email?: string; whatsappNotifEnabled?: boolean };

/** Sends only the given fields. */
export async function saveDorivUserDataApi({ email, whatsappNotifEnabled }: Changes) {
  const response = await getApiClient().post({
    endpoint: `${getUserHost()}/api/v1/user/profile`,
    body: { userEmail: email, whatsAppNotifEnabled: whatsappNotifEnabled },
  });
  return dataOf(response, 'Failed to update');
}

export async function getUserAttributesApi() {
  const response = await getApiClient().get<UserAttributes>({
    endpoint: `${getUserHost()}/api/v1/user/attributes`,
  });
  return dataOf(response, 'Failed to get user details');
}
