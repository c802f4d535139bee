import { dataOf } from '@storefront/shell/api/dataOf';
import { UserDetailsEndpoint } from '@storefront/shell/api/endpoints';
import { getApiClient } from '@storefront/shell/api/getApiClient';

export const API_ERRORS = { USER_DETAILS: 'Could not fetch User Details' };

export async function fetchUserDetails() {
  const response = await getApiClient().get<{ hasActiveOrder?: boolean }>({ endpoint: UserDetailsEndpoint });
  return dataOf(response, API_ERRORS.USER_DETAILS);
}
